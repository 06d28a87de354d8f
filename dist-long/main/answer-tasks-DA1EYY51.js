import { parentPort } from "node:worker_threads";
// main/system/threads/answer-tasks.ts
/** The other end of a thread pool: called once by the thread's own script. */
function answerTasks(tasks) {
	parentPort?.on("message", ({ task, parameters }) => {
		const run = tasks[task];
		Promise.resolve().then(() => run(...parameters)).then((result) => parentPort?.postMessage({ result }), (error) => {
			if (error instanceof Error && error.name === "RuntimeError") throw error;
			parentPort?.postMessage({ error });
		});
	});
}
export { answerTasks as t };

//# sourceMappingURL=answer-tasks-DA1EYY51.js.map