export function replyPlaceholder(replyName: string | null | undefined, otherwise = '写下你的评论...') {
  return replyName ? `回复 ${replyName}` : otherwise;
}
