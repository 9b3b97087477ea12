using System.Runtime.CompilerServices;
using Engine.Physics;
using SkiaSharp;

namespace Kelmo.Tests.Engine;

/// <summary>A game that makes garbage in every frame stumbles when it is cleared away, and one that keeps scenes fills the machine.</summary>
[Collection(nameof(Alone))]
public sealed class SteadyTests
{
    sealed class Bird : Component, IContactListener
    {
        public int Steps, Touches, Rests;

        public void OnContactStay(Collider other) => Touches++;

        protected override void OnFirstFrame() => Run(Fly());

        protected override void OnFrame() => Steps++;

        protected override void OnPhysicsStep() => Object.Y += 0.01f;

        IEnumerator<Wait> Fly()
        {
            Wait rest = Wait.Seconds(0.1f);
            while (true)
            {
                Rests++;
                yield return rest;
                yield return Wait.Frame;
            }
        }
    }

    static readonly Picture feather = new(canvas => canvas.DrawRect(-8, -8, 16, 16, new SKPaint()));

    static SceneObject Flock(int count) => new("Flock")
    {
        Enumerable.Range(0, count).Select(i => new SceneObject("Bird", at: (i % 20 * 18, i / 20 * 18))
        {
            new Bird(),
            new Image(feather),
            new CircleCollider(10),
            new Animator { { "fly", new Motion(0.5f, (it, t) => it.Angle = 10 * t).Again() } },
        }),
    };

    [Fact]
    public void Three_hundred_things_that_move_touch_and_are_drawn_make_no_garbage()
    {
        SceneObject flock = Flock(300);
        using var bench = new Bench(flock, new SceneObject("Camera") { new FollowCamera(flock.Children[0]) }, new Canvas());
        foreach (SceneObject it in flock.Children) it.SlideTo(it.Position + new Vector2(5, 0), 0.5f).Again(back: true);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(640, 360));
        var painter = new Painter(bench.World);
        painter.Draw(surface.Canvas, 640, 360);
        void Show(int frames)
        {
            for (; frames > 0; frames--)
            {
                bench.Frames(1);
                if (painter.Compose(640, 360)) painter.Draw(surface.Canvas);
            }
        }
        Show(100);                                        // lists have grown, code is compiled
        long before = GC.GetAllocatedBytesForCurrentThread();
        Show(60);
        Assert.Equal(0, (GC.GetAllocatedBytesForCurrentThread() - before) / 60);
        Bird bird = flock.Children[150].Get<Bird>();
        Assert.True(bird.Touches > 100 && bird.Rests > 10);
    }

    [Fact]
    public void Two_hundred_scenes_one_after_the_other_leave_nothing_behind()
    {
        using var bench = new Bench();
        bench.World.Scenes.Shell.Add("Flock", scene => scene.Add(Flock(50), new SceneObject("Back") { new Parallax(0.5f), new FollowCamera() }));
        Visit(bench, 20);
        long before = GC.GetTotalMemory(forceFullCollection: true);
        WeakReference last = Visit(bench, 200);
        long grown = GC.GetTotalMemory(forceFullCollection: true) - before;
        Assert.False(last.IsAlive, "A scene that was left is still held by something");
        Assert.True(grown < 200_000, $"{grown} bytes are left behind");
    }

    /// <summary>A function of its own, else its variables would hold the scene.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(Bench bench, int times)
    {
        var last = new WeakReference(null);
        for (int i = 0; i < times; i++)
        {
            Scenes.Load("Flock");
            bench.Frames(2);
            last.Target = Scenes.Active;
            Scenes.Active.Objects[0].Children[0].FadeTo(0, 60);
            Scenes.Load("Test");
            bench.Frames(3);
        }
        return last;
    }
}

/// <summary>For what counts the memory of the whole program, or opens its one window: no other test runs meanwhile.</summary>
[CollectionDefinition(nameof(Alone), DisableParallelization = true)]
public sealed class Alone;
