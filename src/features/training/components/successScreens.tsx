/*
 * Confirms a publication and offers one button to the recommendations, while subclasses supply
 * just the two texts. The header's back button closes screens by `TO_HOME_TABS`, and the button
 * hands the same value to the page that it pushes.
 */
import { StyleSheet, View } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { navigation } from '@/app/navigation/navigation';
import { TrainingPicture } from '@/assets/training/TrainingPicture';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, CommonWithoutBottomLineNavBar, Text, Touchable, WhiteScreen } from '@/components/uiKit';

/**
 * Shared by `closeScreens` and `goBackTime`, so that leaving from here and leaving from the next
 * page agree on how far to go.
 */
const TO_HOME_TABS = -1;

/** Follows a published form. No way out leads back to that form. */
abstract class SuccessScreen extends WhiteScreen {
  /**
   * Subclasses set these as fields, which happens after this class's constructor has run. Read
   * them while rendering, not in a constructor or a field initialiser here.
   */
  protected abstract readonly outlook: string;
  protected abstract readonly buttonText: string;

  /**
   * What `takeBackKey` returns goes to `lifetime`, which ties the hold on the back key to this
   * screen.
   */
  override onMount() {
    this.lifetime.add(takeBackKey(this.nav));
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back onClickLeft={() => this.closeScreens(TO_HOME_TABS)} />;
  }

  override renderBody() {
    return (
      <View style={[commonStyles.fill, commonStyles.center, styles.body]}>
        <TrainingPicture subject="published" size={150} />
        <Text style={styles.title}>发布成功</Text>
        <Text style={styles.outlook}>{this.outlook}</Text>
        <Touchable
          style={[commonStyles.row, styles.button]}
          onPress={() => navigation.push('RecommendTraining', { goBackTime: TO_HOME_TABS })}
        >
          <Text style={styles.buttonText}>{this.buttonText}</Text>
          <Arrow color={colors.white} />
        </Touchable>
      </View>
    );
  }
}

export class ReleaseSuccessScreen extends SuccessScreen {
  protected readonly outlook = '正在招生的纹身机构会主动联系你';
  protected readonly buttonText = '查看全国招生信息';
}

export class AdmissionsSuccessScreen extends SuccessScreen {
  protected readonly outlook = '符合你要求的纹身爱好者会主动联系你';
  protected readonly buttonText = '查看全国求学信息';
}

const styles = StyleSheet.create({
  body: { paddingBottom: 130 },
  title: { marginTop: 22, fontSize: 20, fontWeight: 'bold', color: colors.ink },
  outlook: { marginTop: 10, fontSize: 14, color: colors.muted },
  button: {
    height: 46,
    gap: 2,
    marginTop: 40,
    paddingLeft: 38,
    paddingRight: 32,
    borderRadius: 23,
    backgroundColor: colors.accent,
  },
  buttonText: { fontSize: 15, fontWeight: '600', color: colors.white },
});
