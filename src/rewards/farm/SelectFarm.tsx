import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { farmFile, farmPicture } from './pictures';
import { Scenery } from './scene/Scenery';

const games = [
  { route: 'Cow', label: '牧场', picture: 'select-cow.png' },
  { route: 'Tree', label: '果园', picture: 'select-tree.png' },
] as const;

export function SelectFarm() {
  const { height } = useWindowDimensions();
  return (
    <>
      <Scenery background="select-farm-bg.png" pictures={games.map(({ picture }) => farmFile(picture))}>
        <View style={[styles.games, { marginTop: Math.min(120, height / 9) }]}>
          {games.map(({ route, label, picture }) => (
            <PlainTouchable
              key={route}
              style={styles.game}
              aria-label={label}
              onPress={() => NavigationService.navigate(route)}
            >
              <Image source={farmPicture(picture)} style={styles.picture} />
            </PlainTouchable>
          ))}
          <Text style={styles.hint}>-- 请选择进入牧场或果园 --</Text>
        </View>
      </Scenery>
      <RoundBackButton />
    </>
  );
}

const styles = StyleSheet.create({
  games: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingBottom: 56 },
  game: { width: '60%', alignItems: 'center' },
  picture: { width: 225, height: 235 },
  hint: {
    fontSize: 16,
    fontWeight: '600',
    color: colors.inverse,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,.35)',
  },
});
