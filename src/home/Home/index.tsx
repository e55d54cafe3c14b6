import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Start } from './Start';

/** The first tab. Under a page that a link has opened it loads nothing until somebody comes back to it. */
export function Home() {
  const focused = useIsFocused();
  const [opened, setOpened] = useState(focused);
  if (focused && !opened) setOpened(true);
  return opened ? <Start /> : null;
}
