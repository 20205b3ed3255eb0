import { BlurView } from 'expo-blur';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { ContactDialog } from '@/components/contact/ContactDialog';
import { commonStyles } from '@/components/styles';
import { ListScreen, NavBar, PillButton, type Row } from '@/components/uiKit';
import { SecondHandItem } from './SecondHandItem';
import { contactSeller } from './sellerContact';

const BAND_HEIGHT = 60 + NavBar.IphoneXHeight;

/** What the national and the same-city list share: the rows, the way to a seller and the publish button. */
export abstract class SecondHandListScreen<State extends object = object> extends ListScreen<
  never,
  Feed,
  State
> {
  private readonly contactDialog = createRef<ContactDialog>();

  override onMount() {
    this.listen('addSecondHand', this.reInit);
  }

  override getListProps() {
    return { contentContainerStyle: styles.rows };
  }

  override rowHeight() {
    return 300;
  }

  override renderItem = ({ item }: Row<Feed>) => <SecondHandItem data={item} connectAlet={this._contact} />;

  override renderFloatViews() {
    return (
      <>
        <BlurView tint="light" intensity={60} style={[commonStyles.center, styles.band]}>
          <PillButton
            text="发布闲置"
            height={40}
            style={styles.publish}
            onPress={() => navigation.push('SecondHandSend', { needFire: true })}
          />
        </BlurView>
        <ContactDialog ref={this.contactDialog} />
      </>
    );
  }

  private readonly _contact = (wxnum?: string, phonenum?: string) =>
    contactSeller(this.contactDialog.current, wxnum, phonenum);
}

const styles = StyleSheet.create({
  rows: { paddingBottom: BAND_HEIGHT },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: BAND_HEIGHT,
    paddingBottom: NavBar.IphoneXHeight,
  },
  publish: { width: 142 },
});
