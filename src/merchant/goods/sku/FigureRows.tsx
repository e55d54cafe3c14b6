import { StyleSheet } from 'react-native';
import type { SkuFigure } from '@/shell/api/app/merchant';
import { NumberRow } from '../form/rows';
import type { Figures } from '../model/matrix';

const inputs: [figure: SkuFigure, label: string, placeholder?: string][] = [
  ['price', '售卖价'],
  ['originalPrice', '划线价', '需高于售卖价'],
  ['stock', '现货库存'],
  ['weight', '重量(千克)'],
  ['costPrice', '供货价'],
];

interface Props {
  figures: Figures;
  /** The field that isn't marked as required. */
  optional?: SkuFigure;
  flagged?: boolean;
  readOnly?: boolean;
  onChange: (patch: Partial<Figures>) => void;
}

export const FigureRows = ({ figures, optional, onChange, ...state }: Props) =>
  inputs.map(([figure, label, placeholder]) => (
    <NumberRow
      key={figure}
      {...state}
      label={label}
      required={figure !== optional}
      placeholder={placeholder}
      style={styles.row}
      value={figures[figure]}
      onChange={(text) => onChange({ [figure]: text })}
    />
  ));

const styles = StyleSheet.create({ row: { minHeight: 40 } });
