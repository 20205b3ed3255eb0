/*
 * Turns the answer of a partner check into one alert: the id with a button to copy it, or the
 * first reason against it.
 */
import { Alert, type AlertButton } from 'react-native';
import { copyText } from '@/app/clipboard';
import { toast } from '@/app/toast';
import { reportClickWxAPI } from '../chatApi';
import type { ChatUserCheck } from '../types';

const OK = { text: '确定' };

const show = (title: string, message: string, buttons: AlertButton[] = [OK]) =>
  Alert.alert(title, message, buttons, { cancelable: true });

/** Shows the partner's WeChat id, or why it cannot be shown. */
export function showWeChatAlert({ userId, v, wxNum, remainGetWx = 0, limitWx }: ChatUserCheck) {
  if (v !== 1) return show('提示', '对方未实名认证，无法公开联系方式');
  // A missing `remainGetWx` counts as 0, so `limitWx` 1 alone is enough to refuse.
  if (remainGetWx === 0 && limitWx === 1) return show('今天查看纹身师微信次数已用完', '请明天再次尝试');
  if (!wxNum) return show('提示', '对方未留下微信号');

  function copy() {
    copyText(wxNum);
    toast('已复制微信号');
  }

  // Not awaited, so the alert does not wait for the report.
  void reportClickWxAPI('clickWx', userId, wxNum);
  show('纹身师微信号', wxNum, [{ text: '复制微信', onPress: copy }, OK]);
}
