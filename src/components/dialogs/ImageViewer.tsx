import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { windowHeight, windowWidth } from '../metrics';
import { colors } from '../styles';
import { NetImage } from '../widgets/NetImage';
import { useDeviceEvent } from './useDeviceEvent';

interface ViewerEvent {
  imageUrls?: (string | { url: string })[];
  index?: number;
}

const renderPicture = (url: string) => (
  <NetImage source={url} cut={false} resizeMode="contain" style={styles.picture} />
);

/** Shows the pictures of each `image_viewer` device event. Screens use the host's viewer instead. @public */
export function ImageViewer() {
  const [event, close] = useDeviceEvent<ViewerEvent>('image_viewer');
  const urls = event?.imageUrls?.map((picture) => (typeof picture === 'string' ? picture : picture.url));
  if (!urls?.length) return null;
  return (
    <Modal animationType="slide" onRequestClose={close}>
      <GestureHandlerRootView style={styles.page}>
        <Gallery data={urls} initialIndex={event?.index} renderItem={renderPicture} onTap={close} />
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  picture: { width: windowWidth, height: windowHeight },
});
