/*
 * Plays each passage of the stock, also turned where it can be, and reports how a fair player gets
 * through it. Each run builds a world of its own, steps it twice before looking for Kiro, raises
 * the lesson's start and then plays frame by frame. The reports are gathered and thrown as one
 * exception, so the test always ends as failed, with the results as its message.
 */
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;
using Kelmo.Games.Generics;
namespace Kelmo.Tests.Games;
public sealed class LpTmp {
    [Fact]
    public void Try() {
        Passage[] all; using (var w = new World()) all = [.. Stock.Read().All.SelectMany(it => it.CanTurn ? new[] { it, it.Turned() } : [it])];
        var text = new System.Text.StringBuilder("|\n");
        foreach (string k in new[]{"leap 3 turned","throw 1 turned", "wait 2 turned"}) text.AppendLine(string.Join("\n", all.First(it => it.Key == k).Rows));
        var lines = new string[all.Length];
        // At most three runs go on at once. Each writes only to its own index of lines, so the
        // report keeps the order of the passages.
        System.Threading.Tasks.Parallel.For(0, all.Length, new System.Threading.Tasks.ParallelOptions { MaxDegreeOfParallelism = 3 }, i => { Passage p = all[i]; var sw = System.Diagnostics.Stopwatch.StartNew();
            using var world = new World { Random = new Random(1) };
            Course course = Course.Of(p);
            var lesson = new Lesson(["Meadow", "Meadow"], [p.Skill, "leap", "leap"], [new("Lamb"), new("Lamb"), new("Lamb")]);
            world.Scenes.Open(new SceneList("lesson-platformer") { { "Try", scene => { LevelScene.Build(scene, lesson, course); scene.Add(new SceneObject("Interface") { new UiHandler() }); } }, { "UI", UiScene.Build } });
            world.Step(); world.Step();
            var play = new Play(world, world.Step);
            var kiro = Scenes.Find<PlayerCollider>()!;
            int hurts = 0; kiro.OnHurt += _ => hurts++;
            int deaths = 0; bool dead = false;
            LessonEvents.LessonStarts.Raise();
            IFairPlayer fair = new FairPlayer();
            float end = course.Map.Stretches[^1].From + 1, most = 0; double t = Time.Now;
            // Ends at the goal or after 40 seconds. Only the change from alive to dead counts, so
            // 30 frames of being dead are one death.
            while (kiro.Object.X < end && Time.Now - t < 40) { fair.Play(play); play.Frame(); if (kiro.isDead && !dead) deaths++; dead = kiro.isDead; most = MathF.Max(most, kiro.Object.X); }
            lines[i] = ($"{p.Key}: {Time.Now - t:0.0} s, {hurts} hurts, {deaths} deaths" + (kiro.Object.X < end ? $" STUCK at {kiro.Object.X:0.0} {kiro.Object.Y:0.0} most {most:0.0}" : ""));
        System.IO.File.AppendAllText("/tmp/lp.lines", sw.ElapsedMilliseconds + " ms " + lines[i] + "\n"); });
        throw new Exception(text + string.Join("\n", lines) + "\n" + "");
    }
}
