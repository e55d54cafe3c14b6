export function freePort(port: number): Promise<number>;
export function run(command: string, args: string[], env?: Record<string, string>): void;
export function bin(name: string): string;
