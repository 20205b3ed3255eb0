/*
 * The base class holds what the text forms share: a white page, one counted input, the progress
 * display and the sending. A subclass draws the input through renderForm, reads the text from
 * state.remark, checks it, and passes its request to send.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { withProgress } from '@/app/progress';
import { toast } from '@/app/toast';
import { CountedInput } from '@/components/inputs/CountedInput';
import { colors, pageMargin2 } from '@/components/styles';
import { Screen, Text } from '@/components/uiKit';

interface FormState {
  remark: string;
}

/** A white form that sends one text to the platform's staff. */
export abstract class RemarkFormScreen<Route extends RouteName, State extends object = object> extends Screen<
  Route,
  State,
  object,
  FormState
> {
  override rootStyle() {
    return styles.page;
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  /**
   * Kept apart from getInitState, so a subclass can give its own state, such as pictures, without
   * repeating the remark.
   */
  protected override getBaseState(): FormState {
    return { remark: '' };
  }

  protected renderForm(heading: string, placeholder: string, below: ReactNode) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text style={styles.heading}>{heading}</Text>
        <CountedInput
          value={this.state.remark}
          placeholder={placeholder}
          onChangeText={(remark) => void this.setAsyncState({ remark })}
        />
        {below}
      </ScrollView>
    );
  }

  /** Leaves the screen once the server has accepted; a refusal keeps the form as it is. */
  protected async send(request: Promise<ApiResponse>) {
    // The request has already started when it is passed in, so the caller must do its checks
    // first. A refusal shows no toast from here and leaves the text in place.
    const res = await withProgress(this.showProgress, request);
    if (!res.isOk) return;
    toast('提交成功');
    this.close();
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  form: { gap: 14, padding: pageMargin2 },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
