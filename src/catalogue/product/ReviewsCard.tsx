import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductDetailReply } from '@/shell/api/app/product';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { AppActions, dispatch } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { timeAgo } from '@/widgets/data';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { CommentRow } from '../comments/CommentRow';

interface Props {
  detail: ProductDetailReply;
  preview: (urls: string[], index: number) => void;
}

/** The latest reviews. Those that the platform gave for silent buyers don't count. */
export const ReviewsCard = memo(function ReviewsCard({ detail, preview }: Props) {
  const { spu, commentStatistics, orderCommentList } = detail;
  const written = (commentStatistics?.total || 0) - (commentStatistics?.defaultFive || 0);
  if (!written)
    return (
      <Card tight spacing={8} style={styles.card}>
        <SectionTitle title="宝贝评价" />
        <Text style={styles.none}>欢迎您购买之后留下宝贵的评价</Text>
      </Card>
    );
  const openAll = () => {
    dispatch(AppActions.updateCommentStatistics({ ...commentStatistics, spuId: spu.id }));
    NavigationService.navigate('CommentList', { spuId: spu.id });
  };
  return (
    <Card tight spacing={8} style={styles.card}>
      <SectionTitle title={`宝贝评价（${humanizedNum(commentStatistics.total)}）`} link="查看全部" onPress={openAll} />
      {orderCommentList?.map((comment) => (
        <CommentRow key={comment.id} comment={comment} time={timeAgo(comment.updatedAt)} preview={preview} />
      ))}
      {written > 2 && (
        <PlainTouchable style={styles.all} onPress={openAll}>
          <Text style={styles.allText}>查看全部评价 </Text>
          <Icon icon={caretRightIcon} size={12} color={palette.primaryText} />
        </PlainTouchable>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  none: { paddingBottom: 12, fontSize: 14, lineHeight: 20, color: palette.textLight },
  all: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 16 },
  allText: { fontSize: 14, color: palette.primaryText },
});
