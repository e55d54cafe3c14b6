import { FIRST_OF_CROWD } from '../../account/crowd';

const WRITERS = 60;

/** Somebody of the crowd, to have written a demo post or comment. */
export const writerId = (turn: number) => FIRST_OF_CROWD + ((turn * 7) % WRITERS);
