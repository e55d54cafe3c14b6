import { ApiError } from '@/shell/api';

/** The client has already told the user of a failed call; anything else is a bug of ours. */
export function reportUnlessTold(error: unknown) {
  if (!(error instanceof ApiError)) console.error(error);
}
