import { isRefusal } from '@/shell/api';

/** For the `catch` of a save: unless it was refused, `withPresent` must know its form, as the server may have taken it. */
export const rememberTry =
  <Form>(known: Form[], form: Form) =>
  (error: unknown): never => {
    if (!isRefusal(error)) known.push(form);
    throw error;
  };
