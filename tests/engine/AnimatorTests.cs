/*
 * Checks how an Animator picks which of its looks is shown and how its motions run. Each test
 * fills an Animator with named entries, hangs it on a SceneObject and opens that in a Bench, whose
 * Seconds and Frames let time pass. It then sets bools, numbers, triggers, weights or the speed
 * and reads back the active children, the state, or what a motion wrote. A switch shows its effect
 * at once, but anything that depends on a motion's length needs the bench to run first.
 */
using SkiaSharp;

namespace Kelmo.Tests.Engine;

public sealed class AnimatorTests
{
    static SceneObject Look(string name) => new(name);

    /// <summary>
    /// Joins the names of all active children, so a comparison with one name also proves that no
    /// second look is left on.
    /// </summary>
    static string Shown(SceneObject it) => string.Join(" ", it.Children.Where(c => c.Active).Select(c => c.Name));

    /// <summary>
    /// A motion that moves nothing and lasts 0.2 s. It writes its begin and end into the caller's
    /// list, so a test can see whether and in which order it ran.
    /// </summary>
    static Motion Short(List<string> pages, string name) =>
        new Motion(0.2f, (_, _) => { }).At(0, () => pages.Add(name + " begins")).AtEnd(() => pages.Add(name + " ends"));

    [Fact]
    public void A_look_lasts_while_its_switch_is_on_and_the_first_is_shown_at_rest()
    {
        var animator = new Animator { { "Down", Look("down") }, { "Up", Look("up") }, { "Left", Look("left") } };
        var it = new SceneObject("Hero") { animator };
        using var bench = new Bench(it);
        Assert.Equal("down", Shown(it));
        animator.SetBool("Up", true);
        Assert.Equal("up", Shown(it));
        // Left goes on before Up goes off, so two switches are on for a moment. Once Up is off,
        // Left must be the one that remains.
        animator.SetBool("Left", true);
        animator.SetBool("Up", false);
        Assert.Equal("left", Shown(it));
        bench.Seconds(5);
        Assert.Equal("left", Shown(it));
        animator.SetBool("Left", false);
        Assert.Equal(("down", "Down"), (Shown(it), animator.State));
    }

    [Fact]
    public void Numbers_choose_a_look_and_a_short_one_gives_way_again()
    {
        var animator = new Animator
        {
            { "Idle", Look("idle") },
            { "Direction", 2, Look("right") },
            { "Run", a => a.GetFloat("Speed") > 1 && !a.GetBool("Tired"), Look("run") },
            { "Hit", new Motion(0.5f, Look("ouch")) },
        };
        var it = new SceneObject("Hero") { animator };
        using var bench = new Bench(it);
        animator.SetFloat("Direction", 2);
        Assert.Equal("right", Shown(it));
        // Direction is still 2 here, so two entries fit at once. Run, which stands further down
        // the list, is the one shown.
        animator.SetFloat("Speed", 1.5f);
        Assert.Equal("run", Shown(it));
        animator.SetTrigger("Hit");
        // Tired is set while Hit still plays. When its 0.5 s are over, Run no longer fits in spite
        // of Speed 1.5, and Direction 2 brings back "right".
        animator.SetBool("Tired", true);
        Assert.Equal("ouch", Shown(it));
        bench.Seconds(0.6f);
        Assert.Equal("right", Shown(it));
    }

    [Fact]
    public void A_trigger_is_kept_while_the_object_is_hidden()
    {
        var pages = new List<string>();
        var animator = new Animator { { "wave", Short(pages, "wave") } };
        var it = new SceneObject("It", active: false) { animator };
        using var bench = new Bench(it);
        animator.SetTrigger("wave");
        bench.Seconds(1);
        Assert.Empty(pages);
        it.Active = true;
        bench.Seconds(1);
        Assert.Equal(["wave begins", "wave ends"], pages);
    }

    [Fact]
    public void A_layer_plays_beside_the_first_and_is_seen_with_its_weight()
    {
        // Alpha is 0.5 strictly between the ends of a round and 1 at both ends. The motion
        // repeats, so it is still running when the weight is taken away below.
        var flash = new Motion(0.2f, (it, t) => it.Alpha = t is > 0 and < 1 ? 0.5f : 1).Again();
        var animator = new Animator { { "Walk", Look("walk") }, new Layer(weight: 0) { { "Damage", flash }, } };
        var it = new SceneObject("Hero") { animator };
        using var bench = new Bench(it);
        bench.Frames(5);
        Assert.Equal(1, it.Alpha);
        animator.SetLayerWeight(1, 1);
        animator.SetTrigger("Damage");
        bench.Frames(5);
        Assert.Equal((0.5f, "walk"), (it.Alpha, Shown(it)));
        animator.SetLayerWeight(1, 0);
        bench.Frames(5);
        Assert.Equal(1, it.Alpha);
    }

    sealed class Steps : Component
    {
        public float Time;

        /// <summary>
        /// The field Time hides the engine's class of that name, and Engine alone would mean this
        /// test namespace, so the full name from global is needed.
        /// </summary>
        protected override void OnFrame() => Time += global::Engine.Time.Delta;
    }

    [Fact]
    public void Speed_0_holds_movement_and_look_and_play_begins_anew()
    {
        var steps = new Steps();
        var animator = new Animator { { "Walk", new SceneObject("walk") { steps } }, { "Fall", new Motion(1, (it, t) => it.Y = -100 * t) } };
        using var bench = new Bench(new SceneObject("Hero") { animator });
        bench.Seconds(0.5f);
        animator.Speed = 0;
        bench.Seconds(1);
        Assert.Equal(0.5f, steps.Time, 0.02f);
        animator.Speed = 2;
        animator.Play("Fall", from: 0.5f);
        Assert.Equal((-50, 1f, "Fall"), (animator.Object.Y, animator.Length, animator.State));
        // At speed 2 an eighth of a second counts as 0.25 s. The motion lasts 1 s and began at
        // 0.5, so it stands at 0.75.
        bench.Seconds(0.125f);
        Assert.Equal(0.75f, animator.Progress, 0.03f);
        // Another 0.4 s of motion runs past the end. Y keeps its last value of -100 while the
        // state falls back to Walk.
        bench.Seconds(0.2f);
        Assert.Equal((-100, "Walk"), (animator.Object.Y, animator.State));
    }

    [Fact]
    public void A_lasting_movement_calls_in_every_round()
    {
        int steps = 0;
        var animator = new Animator { { "Walk", new Motion(0.5f, (_, _) => { }).Again().At(0.25f, () => steps++) } };
        using var bench = new Bench(new SceneObject("Hero") { animator });
        // Two seconds hold four rounds of 0.5 s, and each passes 0.25 s once.
        bench.Seconds(2);
        Assert.Equal(4, steps);
    }

    /// <summary>Looks are found before the scene opens, so that none is painted in play.</summary>
    [Fact]
    public void Looks_are_painted_ahead()
    {
        var leaf = new Picture(canvas => canvas.DrawOval(0, 0, 60, 25, new SKPaint()));
        var animator = new Animator { { "Bare", Look("bare") }, { "Green", new Image(leaf) } };
        using var bench = new Bench();
        using SKSurface surface = SKSurface.Create(new SKImageInfo(640, 360));
        bench.World.Gallery.FitTo(640, 360);
        bench.World.Scenes.Shell.Add("Tree", scene => scene.Add(new SceneObject("Tree") { animator }));
        Scenes.Load("Tree");
        bench.Frames(1);
        // Green was hidden until now. Its leaf must have been painted while the scene was loading,
        // or the Draw below would count it as painted in play.
        animator.SetBool("Green", true);
        new Painter(bench.World).Draw(surface.Canvas, 640, 360);
        Assert.Equal(0, bench.World.Gallery.PaintedInPlay);
    }
}
