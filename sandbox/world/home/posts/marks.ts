/** The likes or collections of something: the users who gave one, and how many came from people outside the demo. */
export interface Marks {
  users: Set<number>;
  others: number;
}

export const marks = (others = 0, users: number[] = []): Marks => ({ users: new Set(users), others });

export const markCount = ({ users, others }: Marks) => users.size + others;

export function switchMark({ users }: Marks, userId: number) {
  if (!users.delete(userId)) users.add(userId);
}
