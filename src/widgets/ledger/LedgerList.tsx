import { useState, type ComponentProps, type ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { GradientButton } from '../buttons/GradientButton';
import { LabelRow } from '../lists/LabelRow';
import { PagedList } from '../lists/PagedList';
import { CenterModal } from '../popups/CenterModal';
import { CommonStyles } from '../styles/CommonStyles';
import { WithdrawRecordStyles as styles } from '../styles/WithdrawRecordStyles';
import { LedgerRow, type Movement } from './LedgerRow';

/** An empty value shows "/". */
export type DetailLine = [label: string, value: string | number | null | undefined];

export interface LedgerListProps<Row> {
  /** The `list` of `usePagedList`. */
  list: ComponentProps<typeof PagedList<Row>>;
  rowOf: (record: Row) => Movement;
  /** With it a tap on a row opens a card of these lines. */
  detailOf?: (record: Row) => DetailLine[];
}

/** The rows of a ledger under its head. */
export function LedgerList<Row>({ list, rowOf, detailOf, header }: LedgerListProps<Row> & { header: ReactElement }) {
  const [detail, setDetail] = useState<DetailLine[]>();
  const close = () => setDetail(undefined);
  return (
    <>
      <PagedList
        {...list}
        header={header}
        wrapStyle={CommonStyles.bg}
        paddingBottom={0}
        renderItem={({ item }) => (
          <LedgerRow movement={rowOf(item)} onPress={detailOf && (() => setDetail(detailOf(item)))} />
        )}
      />
      <CenterModal visible={!!detail} close={close} style={styles.modalWrap}>
        <ScrollView contentContainerStyle={styles.modalRows}>
          {detail?.map(([label, value]) => (
            <LabelRow key={label} label={label} value={value} />
          ))}
        </ScrollView>
        <GradientButton text="知道了" style={styles.modalButton} onPress={close} />
      </CenterModal>
    </>
  );
}
