import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Chip, Chips } from '../form/Chips';
import { CustomChip } from '../form/CustomChip';
import { FormSheet } from '../form/FormSheet';
import { GreenButton } from '../form/GreenButton';
import { chosenSpecs, safeSpecValue, type SpecItem } from '../model/matrix';

/** Chooses the values that a product is sold in. */
export function GoodsSku({ route: { params } }: ScreenProps<'GoodsSku'>) {
  const [specs, setSpecs] = useState(Array.isArray(params.specList) ? params.specList : []);

  function change(index: number, patch: Partial<SpecItem>) {
    const changed = specs.map((spec, place) => (place === index ? { ...spec, ...patch } : spec));
    setSpecs(changed);
    params.onChange?.(changed);
  }
  function confirm() {
    params.returnData?.(specs);
    NavigationService.goBack();
  }

  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.cards}>
        {specs.map((spec, index) => (
          <SpecCard key={spec.name} spec={spec} onChange={(patch) => change(index, patch)} />
        ))}
        {!specs.length && renderEmptyState(false, { text: '没有可选的规格' })}
      </ScrollView>
      <FooterBar>
        <GreenButton text="完成并设置价格库存" disabled={!chosenSpecs(specs).length} onPress={confirm} />
      </FooterBar>
    </View>
  );
}

function SpecCard({ spec, onChange }: { spec: SpecItem; onChange: (patch: Partial<SpecItem>) => void }) {
  const [open, setOpen] = useState(false);
  const { name, options, option } = spec;
  const marked = options.filter(({ active }) => active).map(({ value }) => value);

  const toggle = (value: string) =>
    onChange({ options: options.map((one) => (one.value === value ? { value, active: !one.active } : one)) });
  function choose() {
    setOpen(false);
    onChange({ option: marked });
  }

  return (
    <Card>
      <Text style={styles.name}>{name}</Text>
      <PlainTouchable aria-label={`${name} 添加规格值`} onPress={() => setOpen(true)}>
        <Chips>
          {option.map((value) => (
            <Chip key={value} text={value} on />
          ))}
          <Chip text="添加规格值" sign="plus" />
        </Chips>
      </PlainTouchable>
      <FormSheet
        visible={open}
        title="选择规格值"
        close={() => setOpen(false)}
        done={{ disabled: !marked.length, onPress: choose }}
      >
        <Chips>
          {options.map(({ value, active }) => (
            <Chip key={value} role="checkbox" text={value} on={active} onPress={() => toggle(value)} />
          ))}
          <CustomChip
            title="自定义规格值"
            offered={options.map(({ value }) => value)}
            clean={safeSpecValue}
            onAdd={(value) => onChange({ options: [...options, { value, active: false }] })}
          />
        </Chips>
      </FormSheet>
    </Card>
  );
}

const styles = StyleSheet.create({
  cards: { paddingBottom: 12 },
  name: { marginBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
