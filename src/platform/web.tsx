import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebUrl } from './webUrl';

/** Opens an external URL in the browser; anything but http or https is ignored. */
export function openWeb(url: string) {
  if (isWebUrl(url)) Linking.openURL(url).catch(() => undefined);
}

/** iPhones also ask about the empty frames that a page fills by itself. */
const mayLoad = (url: string) => isWebUrl(url) || url === 'about:blank' || url === 'about:srcdoc';

export interface WebPageProps {
  url: string;
  /** Called with the strings that the page posts. */
  onMessage?: (text: string) => void;
}

/** A web page inside the app, as large as its container. */
export function WebPage({ url, onMessage }: WebPageProps) {
  if (!isWebUrl(url)) return null;
  return (
    <WebView<object>
      source={{ uri: url }}
      style={{ flex: 1 }}
      // What fails this list isn't refused but handed to the system, which would dial or start another app.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => mayLoad(request.url)}
      // Without a listener Android opens a new window in a bare web view, which hands any URL to the system.
      onOpenWindow={(event) => openWeb(event.nativeEvent.targetUrl)}
      // Android gives a page the position without a question. Only the map page may have it, the one that posts.
      geolocationEnabled={!!onMessage}
      domStorageEnabled={false}
      mixedContentMode="compatibility"
      bounces={false}
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
    />
  );
}
