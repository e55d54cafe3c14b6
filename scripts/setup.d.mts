export function freePort(port: number): Promise<number>;
export function exportWeb(folder: string): void;
export function startWeight(folder: string): number;
