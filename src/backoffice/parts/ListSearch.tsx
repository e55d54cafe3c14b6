import { useState } from 'react';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props {
  placeholder: string;
  onType?: (text: string) => void;
  onSubmit: (text: string) => void;
}

/** The search field in a list's header. It keeps its own text, so that a letter doesn't re-render the rows. */
export function ListSearch({ placeholder, onType, onSubmit }: Props) {
  const [text, setText] = useState('');
  function change(typed: string) {
    setText(typed);
    onType?.(typed);
  }
  return (
    <SearchBox placeholder={placeholder} style={CommonStyles.bg} value={text} onChange={change} onSubmit={onSubmit} />
  );
}
