import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '../buttons/IconButton';
import { reportUnlessTold } from '../hooks/reportUnlessTold';
import { xIcon } from '../icons/x';
import { RichHtml } from '../media/RichHtml';
import { BottomSheet } from './BottomSheet';
import { CenterModal } from './CenterModal';

type Props = {
  visible: boolean;
  close: () => void;
  title?: string;
  place: 'bottom' | 'center';
} & ({ id: Id; html?: undefined } | { html: string; id?: undefined });

/** Rules and agreements over the page. An article given by its id is loaded first; when that fails, nothing opens. */
export function ArticleSheet({ visible, close, title, id, html, place }: Props) {
  const { height } = useWindowDimensions();
  const [article, setArticle] = useState<{ id: Id; content: string }>();
  const content = id === undefined ? html : article?.id === id ? article.content : undefined;

  const missing = visible && content === undefined;
  const giveUp = useEffectEvent(close);
  useEffect(() => {
    if (!missing || id === undefined) return;
    let current = true;
    api.getArticle({ id }).then(
      (reply) => current && setArticle({ id, content: reply?.content ?? '' }),
      (error) => {
        reportUnlessTold(error);
        if (current) giveUp();
      },
    );
    return () => {
      current = false;
    };
  }, [missing, id]);

  const Sheet = place === 'bottom' ? BottomSheet : CenterModal;
  return (
    <Sheet visible={visible && content !== undefined} close={close}>
      <View style={styles.head}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <IconButton icon={xIcon} color={palette.info} style={styles.close} aria-label="关闭" onPress={close} />
      </View>
      <ScrollView style={{ maxHeight: height * 0.6 - 52 }} contentContainerStyle={styles.text}>
        <RichHtml html={content ?? ''} />
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { height: 52, justifyContent: 'center' },
  title: { marginHorizontal: 52, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 6,
    right: 8,
  },
  text: { paddingHorizontal: 16, paddingBottom: 24 },
});
