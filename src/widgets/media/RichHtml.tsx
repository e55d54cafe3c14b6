import { lazy, Suspense, useState } from 'react';
import { View } from 'react-native';
import { openWeb } from '@/platform/web';
import { palette } from '@/shell/palette';

export interface RichHtmlProps {
  html: string;
  /** As wide as its container when absent. */
  width?: number;
}

const RenderHtml = lazy(() => import('@native-html/render'));

// The renderer starts over whenever one of these changes.
const baseStyle = { fontSize: 14, lineHeight: 20, color: palette.text };
const ignoredStyles: ('fontFamily' | 'lineHeight')[] = ['fontFamily', 'lineHeight'];
const renderersProps = { a: { onPress: (_event: unknown, url: string) => openWeb(url) } };

/** HTML that comes from the server. It runs no scripts and shows no frames. */
export function RichHtml({ html, width }: RichHtmlProps) {
  const [room, setRoom] = useState(0);
  return (
    <View style={{ width }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {room > 0 && (
        <Suspense>
          <RenderHtml
            source={{ html }}
            contentWidth={room}
            baseStyle={baseStyle}
            ignoredStyles={ignoredStyles}
            renderersProps={renderersProps}
          />
        </Suspense>
      )}
    </View>
  );
}
