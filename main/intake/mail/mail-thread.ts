import { readMail } from '#main/intake/mail/read-mail.ts';
import { answerTasks } from '#main/threads/answer-tasks.ts';

const tasks = { readMail };

export type MailTasks = typeof tasks;

answerTasks(tasks);
