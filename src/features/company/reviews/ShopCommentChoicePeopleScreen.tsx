import { StyleSheet, View } from 'react-native';
import type { Clerk } from '@/app/api/companyTeam';
import { EventBus } from '@/app/eventBus';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Body, Divider, Text, Touchable } from '@/components/uiKit';
import { ShopHomeScreen } from './ShopHomeScreen';

/** Chooses the tattooist whom a review names. */
export class ShopCommentChoicePeopleScreen extends ShopHomeScreen<'ShopCommentChoicePeople'> {
  override getHeaderProps() {
    return { title: '选择纹身师', back: true };
  }

  override renderBody() {
    const { company, clerks = [] } = this.state;
    return (
      <Body>
        {company && (
          <Text style={styles.heading}>{`${company.name ?? ''}旗下共${clerks.length}名纹身师`}</Text>
        )}
        {clerks.map((clerk, index) => (
          <View key={clerk.userId ?? index}>
            <Touchable style={[commonStyles.row, styles.row]} onPress={() => this.choose(clerk)}>
              <Avatar source={clerk.avatar} diameter={30} style={styles.avatar} />
              <Text numberOfLines={1} style={styles.nickname}>
                {clerk.nickname}
              </Text>
            </Touchable>
            <Divider inset={pageMargin2} />
          </View>
        ))}
      </Body>
    );
  }

  protected get companyId() {
    return this.navigationParams.companyId;
  }

  private choose(choiceInfo: Clerk) {
    if (this.nav.isGone) return;
    EventBus.fire('choicePeople', { choiceInfo });
    this.close();
  }
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: pageMargin2,
    paddingVertical: 10,
    fontSize: 13,
    color: colors.muted,
    backgroundColor: colors.ground,
  },
  row: { height: 54, gap: 12, paddingHorizontal: pageMargin2 },
  avatar: { borderRadius: 3 },
  nickname: { flex: 1, fontSize: 15, color: colors.ink },
});
