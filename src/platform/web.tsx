import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from './webAddress';

/** Opens an address from outside in the browser; anything but a web address opens nothing. */
export function openWeb(url: string) {
  if (isWebAddress(url)) Linking.openURL(url).catch(() => undefined);
}

export interface WebPageProps {
  url: string;
  /** Takes the texts that the page posts. */
  onMessage?: (text: string) => void;
}

/** A web page inside the app, as large as its container. */
export function WebPage({ url, onMessage }: WebPageProps) {
  if (!isWebAddress(url)) return null;
  return (
    <WebView
      source={{ uri: url }}
      style={{ flex: 1 }}
      originWhitelist={['http://*', 'https://*']}
      domStorageEnabled={false}
      mixedContentMode="compatibility"
      bounces={false}
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
    />
  );
}
