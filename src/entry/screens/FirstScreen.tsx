/*
 * Draws a white page, with the logo on Android alone, while one request to refresh the login runs.
 * Its outcome picks the screen that the navigation is reset to: the cover, or the main screen for
 * the user's role.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isFan } from '@/app/roles';
import { createContainer } from '@/app/store/createContainer';
import { Logo } from '@/assets/brand/Logo';
import { Root } from '@/components/layout/Root';
import { refresh } from '@/features/login/actions';
import { isAndroid } from '@/platform/os';

interface Props {
  userInfo?: UserInfo;
  refresh(): Promise<ApiResponse>;
}

/** A plain cover, shown while the saved login is checked. */
class FirstScreen extends Component<Props> {
  override componentDidMount() {
    void this.checkLogin();
  }

  private async checkLogin() {
    // A rejection becomes undefined, so it ends at the cover just as a refused answer does, and
    // nobody is left on this page.
    const res = await this.props.refresh().catch(() => undefined);
    if (!res?.isOk) return navigation.reset('Cover');
    // Read from the props only after the wait: by then the container has passed on the user that
    // the refresh stored.
    navigation.reset(isFan(this.props.userInfo) ? 'MainFans' : 'MainTattooer');
  }

  override render() {
    return (
      <Root white style={styles.root}>
        {isAndroid && (
          <View style={styles.logo}>
            <Logo width={200} />
          </View>
        )}
      </Root>
    );
  }
}

export const First = createContainer(
  FirstScreen,
  (state) => ({ userInfo: state.app.userInfo }),
  (asyncDispatch) => ({ refresh: () => asyncDispatch(refresh()) }),
);

const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center' },
  logo: { marginTop: -150 },
});
