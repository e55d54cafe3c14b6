import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { OrderComment } from '@/shell/api/app/afterPurchase';
import { showNotice } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { CommentStatusEnum, ProductType } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Pending } from '@/widgets/loading/Pending';
import { tellAndLeave } from '@/widgets/navigation/leave';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { loadLine, type Line } from '../parts/handedLine';
import { faultOf, formOf } from './review';
import { RatingCard, TextCard, VideoCard } from './ReviewCards';

const { CUSTOMER_CLOSE, NORMAL, OFFICE_CLOSE } = CommentStatusEnum;

/** Writes the review of one order line, changes it, closes it or opens it again. */
export function Comment(props: ScreenProps<'Comment'>) {
  const { id } = props.route.params;
  const { value, ...state } = useLoad(async () => {
    const bought = await loadLine(id);
    return bought && { line: bought.line, review: (await api.getOrderCommentDetail({ orderSkuId: id })) || undefined };
  }, [id]);
  // An empty form would send a second review of the line.
  if (!value) return <Pending {...state} emptyText="暂无订单信息" />;
  return <ReviewEditor key={value.line.id} {...props} {...value} />;
}

function ReviewEditor({
  route,
  navigation,
  line,
  review,
}: ScreenProps<'Comment'> & { line: Line; review?: OrderComment }) {
  const { type, productId } = route.params;
  const [form, edit] = useDraft(() => formOf(review));

  const [submit] = useSubmit(async () => {
    const fault = faultOf(form);
    if (fault) return showNotice(fault);
    const { pictures, anonymous, ...rest } = form;
    await api.editOrderComment({
      ...rest,
      id: review?.id,
      orderId: line.orderId,
      orderSkuId: line.id,
      productId,
      imageList: pictures.join(),
      anonymous: anonymous ? 1 : 0,
    });
    markChanged();
    tellAndLeave(navigation);
  }, '');
  const [toggle] = useSubmit(async (id: number) => {
    await api.toggleOrderComment({ id });
    tellAndLeave(navigation);
  }, '');

  return (
    <FormPage contentContainerStyle={styles.page}>
      <RatingCard
        form={form}
        edit={edit}
        line={line}
        reply={review?.reply}
        localShop={Number(type) === ProductType.BUSINESS}
      />
      <VideoCard form={form} edit={edit} />
      <TextCard form={form} edit={edit} />
      {review?.status !== OFFICE_CLOSE && (
        <View style={styles.buttons}>
          <GradientButton
            {...ControlStyles.gradientStyle}
            text={review?.id ? '提交修改' : '提交'}
            style={styles.button}
            onPress={submit}
          />
          {review?.status === NORMAL && (
            <GradientButton
              gradientStart="#C0C4CC"
              gradientEnd={palette.info}
              text="关闭评价"
              style={styles.button}
              onPress={() => toggle(review.id)}
            />
          )}
          {review?.status === CUSTOMER_CLOSE && (
            <GradientButton
              gradientStart={palette.starPrimary}
              gradientEnd={palette.primaryText}
              text="重新打开评价"
              style={styles.button}
              onPress={() => toggle(review.id)}
            />
          )}
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  buttons: { marginTop: 24, marginHorizontal: 12, gap: 12 },
  button: { height: 45, borderRadius: 23 },
});
