import { View } from 'react-native';
import { colors } from '@/shell/colors';
import { config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretDownFillIcon } from '../icons/caret-down-fill';
import { Icon } from '../icons/Icon';
import { GoodsSortMenuStyles } from '../styles/GoodsSortMenuStyles';
import { SortArrows } from './SortArrows';

export interface GoodsSort {
  name?: 'default' | 'min_price' | 'sales' | 'filter';
  /** Descending. */
  flag: boolean;
}

interface Props {
  /** What the menu shows as chosen: the caller keeps what it was told. */
  menuActive: GoodsSort;
  handleMenu?: (sort: GoodsSort) => void;
  /** Turns the last item into a link to a page of goods. */
  hideMenu?: boolean;
}

/** The sort order of a goods list. */
export function GoodsSortMenu({ menuActive, handleMenu, hideMenu = false }: Props) {
  function choose(name: GoodsSort['name']) {
    const directed = name === 'min_price' || name === 'sales';
    handleMenu?.({ name, flag: !(directed && menuActive.name === name && menuActive.flag) });
  }
  const item = (name: GoodsSort['name'], label: string) => {
    const active = menuActive.name === name;
    return (
      <PlainTouchable style={GoodsSortMenuStyles.item} onPress={() => choose(name)}>
        <Text style={active && GoodsSortMenuStyles.active}>{label}</Text>
        {(name === 'min_price' || name === 'sales') && (
          <SortArrows
            descending={active ? menuActive.flag : undefined}
            color={colors.textHint}
            activeColor={palette.primaryText}
          />
        )}
        {name === 'filter' && <Icon icon={caretDownFillIcon} size={8} />}
      </PlainTouchable>
    );
  };
  return (
    <View style={GoodsSortMenuStyles.bar}>
      {item('default', '热门')}
      {item('min_price', '价格')}
      {item('sales', '销量')}
      {hideMenu ? (
        <PlainTouchable
          style={GoodsSortMenuStyles.item}
          onPress={() => NavigationService.navigate('CustomPage', { id: config.goodsCustom })}
        >
          <Text>好物系列</Text>
          <Icon icon={caretDownFillIcon} size={10} color={colors.textHint} />
        </PlainTouchable>
      ) : (
        item('filter', '全部分类')
      )}
    </View>
  );
}
