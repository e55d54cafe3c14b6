import { spawnSync } from 'node:child_process';

const listed = spawnSync('fc-list', ['-f', '%{file}\n', 'Noto Sans CJK SC'], { encoding: 'utf8' }).stdout ?? '';
const fontFiles = [...new Set(listed.split('\n'))].filter(Boolean).sort();

/** Fonts are read again for each picture with words: all of the system's only where the one we want isn't known. */
export const font = { fontFiles, loadSystemFonts: !fontFiles.length };
