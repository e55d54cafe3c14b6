import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PillButton } from '@/widgets/buttons/PillButton';
import { passes } from '@/widgets/data/validation';
import { ShopApplyAuditEnum } from '@/widgets/enums';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { contactPlatform } from '@/widgets/navigation/contact';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { isOtherKind, kindOf, type Kind } from './kinds';
import { StepLine } from './StepLine';
import { refuseOtherKind, useAgreement, useApplication } from './useApplication';

const AGREEMENT = 'KIVO禾悦合作协议';

/** Tells what cooperation takes, and leads to the application form. */
export function Cooperation({ route, navigation }: ScreenProps<'Cooperation'>) {
  const kind = kindOf(route.params.shopType);
  return kind ? <Offer key={kind.shopType} kind={kind} navigation={navigation} /> : renderEmptyState(false);
}

function Offer({ kind, navigation }: { kind: Kind } & Pick<ScreenProps, 'navigation'>) {
  const { apply } = useApplication(kind, navigation, ({ auditStatus }) => auditStatus !== ShopApplyAuditEnum.EDIT);
  const [agreed, setAgreed] = useState(false);
  const [askService] = useSubmit(contactPlatform);

  function start() {
    if (isOtherKind(apply, kind)) return refuseOtherKind(apply, kind, navigation);
    if (!passes([agreed, `请阅读并同意《${AGREEMENT}》`])) return;
    NavigationService.navigate('StoreInformation', { shopType: kind.shopType });
  }
  return (
    <View style={CommonStyles.page}>
      <Introduction kind={kind} />
      <Consent kind={kind} agreed={agreed} toggle={() => setAgreed(!agreed)} />
      <FooterBar>
        <PillButton text="客服咨询" size="large" filled color="#c2c2c2" style={styles.fill} onPress={askService} />
        <GradientButton
          text="立即合作"
          gradientStart={palette.gradientStart3}
          gradientEnd={palette.gradientEnd3}
          style={styles.fill}
          onPress={start}
        />
      </FooterBar>
    </View>
  );
}

function Introduction({ kind }: { kind: Kind }) {
  const focused = useIsFocused();
  const otherPapers = '或其他监管部门认可的具有与营业执照同等法律效力的证件';
  const materials = [
    ['shopfront', kind.materialLabel, '需提供有完整牌匾的门脸图和真实店内环境图'],
    ['id-card-front', '法人身份证', '需提供营业执照法人的身份证正反面照片'],
    ['licence', '营业执照', `需提供有效的营业执照，${otherPapers}`],
    ['permit', '许可证', `需提供有效的许可证，${otherPapers}`],
  ] as const;
  const steps = kind.steps.map((label, index) => ({
    label,
    mark: <Text style={styles.number}>{index + 1}</Text>,
    color: palette.text,
    lineColor: palette.gradientStart,
  }));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <VideoPlayer uri={picture('videos/cooperation.mp4')} muted loop paused={!focused} style={styles.video} />
      <Card>
        <StepLine steps={steps} />
      </Card>
      <Card style={styles.materials}>
        <Text style={styles.title}>合作需要准备以下材料</Text>
        {materials.map(([sample, label, description], index) => (
          <View key={sample} style={styles.material}>
            <Image source={art(sample)} style={styles.sample} />
            <View style={styles.fill}>
              <Text style={styles.label}>{`${index + 1}.${label}`}</Text>
              <Text style={styles.description}>{description}</Text>
            </View>
          </View>
        ))}
      </Card>
    </ScrollView>
  );
}

function Consent({ kind, agreed, toggle }: { kind: Kind; agreed: boolean; toggle: () => void }) {
  const html = useAgreement(kind);
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.consent}>
      <RoundCheckBox aria-label={`我已阅读并同意《${AGREEMENT}》`} check={agreed} size={24} onPress={toggle} />
      <Text style={styles.consentText} onPress={toggle}>
        我已阅读并同意《
        <Text role="link" style={[styles.link, CommonStyles.protocol]} onPress={() => setOpen(true)}>
          {AGREEMENT}
        </Text>
        》
      </Text>
      <ArticleSheet title={AGREEMENT} html={html} place="center" visible={open} close={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 12 },
  video: { width: '100%', height: 200, backgroundColor: colors.mediaGround },
  number: {
    width: 28,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 28,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: palette.primary,
  },
  materials: { gap: 16 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  material: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sample: { width: 110, height: 70, borderRadius: 6 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  description: { marginTop: 2, fontSize: 12, lineHeight: 17, color: palette.info },
  consent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 4,
    borderTopWidth: 1,
    borderColor: palette.border,
    backgroundColor: colors.surface,
  },
  consentText: { flex: 1, paddingVertical: 10, fontSize: 14, lineHeight: 20 },
  link: { fontSize: 14 },
});
