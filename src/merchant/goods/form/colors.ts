export const GREEN = '#19D1A7';
export const GREY = '#898989';
export const RED = '#FF3D3D';
