/*
 * Ends the appeal by telling the user that it was handed in and that the result comes by text
 * message, with the customer service view below; it sends nothing and leads to no further screen.
 */
import { StyleSheet } from 'react-native';
import { WaitingPicture } from '@/assets/login/WaitingPicture';
import { AccountPage } from '../components/AccountPage';
import { KeFuScreen } from '../components/KeFuScreen';
import { Note, Prompt } from '../components/texts';

export class AppealCheckScreen extends KeFuScreen<'AppealCheck'> {
  override getHeaderProps() {
    return { back: true, title: '申诉审核', bottomLine: true };
  }

  override renderBody() {
    return (
      <AccountPage>
        <WaitingPicture style={styles.picture} />
        <Prompt>提交成功请等待结果</Prompt>
        <Note>
          （申诉审核结果一般1个工作日由工作人员发到您的手机上，请注意短信查收。更多问题请添加客官方客服微信）
        </Note>
        {this.renderKeFuView()}
      </AccountPage>
    );
  }
}

/**
 * The negative margin draws the prompt closer to the picture.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 64, marginBottom: -16 },
});
