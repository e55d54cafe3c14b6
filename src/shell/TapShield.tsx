import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers what has just come to light for a moment: the second of a double tap was not meant for it. */
export function TapShield() {
  const [up, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), 300);
    return () => clearTimeout(timer);
  }, []);
  return up && <View style={StyleSheet.absoluteFill} />;
}
