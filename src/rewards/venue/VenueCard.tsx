import type { ReactNode } from 'react';
import { View } from 'react-native';
import used from '@/asset/img/app/coupon-used.png';
import { Image } from '@/platform/Image';
import type { Venue } from '@/shell/api/app/meeting';
import { humanizedNum } from '@/shell/format';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { VenueStyles as styles } from './VenueStyles';

export const placesLeft = ({ limitCount, currentCount }: Partial<Venue>) =>
  Number(limitCount) - (currentCount ?? 0) || 0;

interface Props {
  venue: Partial<Venue>;
  /** For its host, who knows what and where it is. */
  own?: boolean;
  /** The user's sign-up was written off. */
  stamped?: boolean;
  /** One more line under the others. */
  note?: string;
  /** Its `VenueButton`s. */
  children?: ReactNode;
}

export function VenueCard({ venue, own = false, stamped = false, note, children }: Props) {
  const { title, description, mainImage, currentCount, startTime, endTime, address, createdAt, distance } = venue;
  return (
    <Card style={styles.card} role="group" aria-label={title}>
      <View style={styles.cover}>
        <Image source={{ uri: mainImage }} style={styles.coverPicture} />
      </View>
      <View style={styles.column}>
        <View style={[styles.titleRow, stamped && styles.besideStamp]}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          {!!distance && !stamped && <Text style={styles.disItem}>{own ? distance : humanizedNum(distance)}m</Text>}
        </View>
        {!own && (
          <Text style={[styles.description, stamped && styles.besideStamp]} numberOfLines={2}>
            {description}
          </Text>
        )}
        <Text style={styles.fact}>
          已报名：{currentCount ?? 0}人,剩余人数：{placesLeft(venue)}人
        </Text>
        <View style={styles.times}>
          <Text style={styles.fact}>{own ? '时间:' : '会议时间:'}</Text>
          <View>
            <Text style={styles.fact}>{startTime}至</Text>
            <Text style={styles.fact}>{endTime}</Text>
          </View>
        </View>
        <Text style={styles.fact} numberOfLines={2}>
          {own ? `创建时间:${createdAt ?? ''}` : `地址:${address ?? ''}`}
        </Text>
        {!!note && <Text style={styles.fact}>{note}</Text>}
        <View style={styles.buttons}>{children}</View>
      </View>
      {stamped && <Image source={used} style={styles.usedImage} aria-label="已使用" />}
    </Card>
  );
}

/** Without `onPress` it only shows a state. */
export function VenueButton({ text, outlined, onPress }: { text: string; outlined?: boolean; onPress?: () => void }) {
  const Box = onPress ? PlainTouchable : View;
  const look = !onPress ? styles.signWrap : outlined ? styles.scanWrap : styles.default;
  return (
    <Box style={styles.touch} onPress={onPress}>
      <Text style={[styles.button, look]}>{text}</Text>
    </Box>
  );
}
