import { readMail } from '#main/mail/read-mail.ts';
import { answerTasks } from '#main/system/threads/answer-tasks.ts';

const tasks = { readMail };

export type MailTasks = typeof tasks;

answerTasks(tasks);
