export function freePort(port: number): Promise<number>;
export function exportWeb(folder: string): void;
