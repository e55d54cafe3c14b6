import { ChipTabs } from '../layout/ChipTabs';

interface Props {
  tags: string[];
  active: string | null;
  /** A tap on the chosen tag clears the choice: it reports the empty string. */
  onChange: (tag: string) => void;
}

/** The words that the operators offer for narrowing a feed. */
export function TagChips({ tags, active, onChange }: Props) {
  if (!tags.length) return null;
  return (
    <ChipTabs
      list={tags.map((tag) => ({ label: tag, value: tag }))}
      active={active}
      onChange={({ value }) => onChange(value === active ? '' : value)}
    />
  );
}
