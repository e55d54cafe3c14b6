import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { DropPanel } from '@/widgets/popups/DropPanel';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props {
  tabs: { title: string }[];
  index: number;
  onChange: (index: number) => void;
  /** The list. It comes from outside, so the panel opens and closes without re-rendering it. */
  children: ReactNode;
}

const BAR = 50;

/** The tabs above a list, and a panel that shows them all at once. */
export function StatusFilter({ tabs, index, onChange, children }: Props) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <View style={CommonStyles.page}>
      <View style={styles.bar}>
        <View style={styles.strip}>
          {tabs.length > 0 && (
            <TopTabStrip
              scrollEnabled
              tabs={tabs}
              index={index}
              focusedColor={colors.office}
              disFocusedColor={palette.text}
              onIndexChange={onChange}
            />
          )}
        </View>
        {!open && (
          <PlainTouchable style={styles.button} onPress={() => setOpen(true)}>
            <Image source={art('office-filter')} style={styles.icon} />
            <Text style={styles.label}>筛选</Text>
          </PlainTouchable>
        )}
      </View>
      {children}
      <DropPanel open={open} close={close} heading={<Text style={styles.heading}>全部标签</Text>}>
        <View role="radiogroup" style={styles.chips}>
          {tabs.map(({ title }, position) => (
            <PlainTouchable
              key={title}
              role="radio"
              aria-checked={position === index}
              style={styles.place}
              onPress={() => {
                close();
                onChange(position);
              }}
            >
              <View style={[styles.chip, position === index && styles.chosen]}>
                <Text style={[styles.label, position === index && styles.chosenLabel]}>{title}</Text>
              </View>
            </PlainTouchable>
          ))}
        </View>
      </DropPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: BAR, paddingRight: 80, backgroundColor: colors.surface },
  strip: { flex: 1 },
  button: {
    position: 'absolute',
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 80,
    height: BAR,
  },
  icon: { width: 16, height: 16 },
  label: { fontSize: 14 },
  heading: {
    paddingHorizontal: 12,
    fontSize: 16,
    lineHeight: BAR,
    fontWeight: 'bold',
    backgroundColor: colors.surface,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 12 },
  place: { width: '25%', padding: 4 },
  chip: {
    height: 36,
    borderWidth: 1,
    borderColor: palette.bgContent,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.bgContent,
  },
  chosen: { borderColor: palette.browsePrimary, backgroundColor: `${palette.browsePrimary}1F` },
  chosenLabel: { color: palette.browsePrimary },
});
