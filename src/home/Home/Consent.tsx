import { NavigationContext } from '@react-navigation/native';
import { useState, type ContextType } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/shell/config';
import { navigationRef } from '@/shell/navigation/service';
import { Overlay } from '@/shell/overlay';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { TitledDialog } from './TitledDialog';

interface Props {
  visible: boolean;
  answer: (agreed: boolean) => void;
}

const articles = {
  用户协议: config.serviceAgreement,
  隐私政策: config.privacyAgreement,
};
type Title = keyof typeof articles;

/** Asks whoever uses the app, also on the page to which the advertisement has led: so it belongs to no screen. */
export function Consent(props: Props) {
  return (
    <Overlay>
      <NavigationContext value={navigationRef as unknown as ContextType<typeof NavigationContext>}>
        <Question {...props} />
      </NavigationContext>
    </Overlay>
  );
}

function Question({ visible, answer }: Props) {
  const [title, setTitle] = useState<Title>('用户协议');
  const [reading, setReading] = useState(false);
  const link = (name: Title) => (
    <Text
      role="link"
      style={styles.link}
      onPress={() => {
        setTitle(name);
        setReading(true);
      }}
    >
      《{name}》
    </Text>
  );
  return (
    <>
      <TitledDialog
        visible={visible}
        title="用户协议及隐私政策"
        content={
          <View style={styles.body}>
            <Text style={styles.text}>感谢您信任并使用【阿禾】</Text>
            <Text style={styles.text}>
              {'\u2003\u2003 '}
              我们非常重视您的个人信息和隐私保护,为了更好的保障您的个人权益,在您使用我们的产品前,请您认真阅读
              {link('用户协议')}和{link('隐私政策')}的全部内容,同意并接受全部条款后开始使用我们的产品和服务
            </Text>
          </View>
        }
        footer={
          <View style={styles.footer}>
            <PlainTouchable style={styles.button} onPress={() => answer(false)}>
              <Text style={styles.buttonText}>不同意</Text>
            </PlainTouchable>
            <PlainTouchable style={[styles.button, styles.next]} onPress={() => answer(true)}>
              <Text style={styles.link}>同意</Text>
            </PlainTouchable>
          </View>
        }
      />
      <ArticleSheet
        visible={reading}
        close={() => setReading(false)}
        title={title}
        id={articles[title]}
        place="center"
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
  text: { fontSize: 16, lineHeight: 24 },
  link: { fontSize: 16, color: palette.browsePrimary },
  footer: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.border },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: 1, borderColor: palette.border },
  buttonText: { fontSize: 16 },
});
