export function exportWeb(folder: string): void;
export function startWeight(folder: string): number;
