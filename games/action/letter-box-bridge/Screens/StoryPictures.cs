/*
 * Builds the scenes shown while the story is told and the two moving explanations of how to play.
 * All gives three pictures for the story, while Catch and Beware each fill a tutorial window with
 * a tale that starts over by itself. Catch works out its whole state from one running clock, and
 * Beware goes through its steps in a coroutine. They share the hazy backdrop, and Ground as the
 * height of the feet, to which bank and gorge are shifted.
 */
namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>The pictures of story and explanation.</summary>
static class StoryPictures
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -62;

    static readonly Picture grey = Ui.Hazy(Scenery.Jerusalem, Mix(Denim, Lilac, 0.3f), 0.38f);

    /// <summary>
    /// In the gorge picture the gap is raised by 10, so Kiro's feet are at Valley.Ground + 10; move
    /// one and the other has to follow.
    /// </summary>
    public static SceneObject[] All() =>
    [
        new("Grey")
        {
            // With a built share of 0 the clouds keep their first place, as before the first
            // letter.
            new Prop(grey), new GreyWeather(() => 0),
            new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (-60, -300), scale: 2f), new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (190, -310), scale: 2f),
        },
        new("Sunny") { new Prop(Scenery.EasterGarden), new Person(Cast.Jesus, at: (-60, -310), scale: 1.6f, Gesture.Welcome) },
        new("Gorge")
        {
            new Prop(grey),
            Gorge.Gap(-160, 420, at: new(0, 10)),
            new Person(Cast.Kiro, at: (-330, Valley.Ground + 10), scale: 1.4f, Gesture.Point),
            Falling("A", -30, -10), Falling("V", 240, -36),
        },
    ];

    /// <summary>
    /// As long as the arrow is held Kiro runs: he takes the box whose letter is missing, leaves the other one where it lies, and carries
    /// his to its place. Again and again.
    /// </summary>
    public static SceneObject Catch()
    {
        // Distances follow the scale: a cell is 108 * 0.75 = 81 wide, so the gaps of B and C lie
        // at 141 and 222.
        const float size = 0.75f, first = 60, apart = Valley.Plank * size, boxAt = -215, floor = Ground + 33;
        // Seconds within one round: the box touches down at 1.1, Kiro stops at 3.7, and his
        // cheering fills the rest up to 5.4.
        const float Lands = 1.1f, Arrives = 3.7f, Ends = 5.4f;
        Vector2 arrow = new(266, 76);
        var view = new FigureView(Cast.Kiro) { Also = Poses.All };
        SceneObject parachute = new Prop(Pictures.Parachute), falling = new("Falling", at: (boxAt, 0), scale: 0.8f) { parachute, new Prop(Pictures.Box("B")) };
        SceneObject onHead = new Prop(Pictures.Box("B"), at: (0, 196), scale: 0.95f), laid = new Prop(Pictures.Box("B"), at: (first + apart, Ground - 30), scale: 0.68f, active: false);
        SceneObject right = new Prop(Ui.Right, at: (first + apart, Ground + 40), scale: 1.6f, active: false);
        var kiro = new SceneObject("Kiro", at: (0, Ground), scale: 0.74f) { view, onHead };
        float time = 0;
        // The finger presses for just the span in which Kiro runs, so that key and movement are
        // seen as one.
        var finger = new PointingHand(arrow + new Vector2(10, -6)) { PressesWhile = () => time is > Lands and < Arrives };
        kiro.Add(new EachFrame(() =>
        {
            // Everything below is set anew from this time in each frame, so a round needs no reset
            // when the clock wraps to 0.
            time = (time + Time.Delta) % Ends;
            bool isThere = time > Arrives;
            // The clamp holds him at -320 until the box has landed and at 20 once he has arrived.
            // He passes the box at -215 after 105 / 340 of the way, about 1.9 seconds into the
            // round.
            kiro.X = float.Lerp(-320, 20, Math.Clamp((time - Lands) / (Arrives - Lands), 0, 1));
            falling.Y = float.Lerp(150, floor, MathF.Min(1, time / Lands));
            (parachute.Active, falling.Active) = (time < Lands, kiro.X < boxAt);
            (onHead.Active, laid.Active, right.Active) = (!falling.Active && !isThere, isThere, isThere);
            // The order counts here: his x decides whether the box still lies there, that decides
            // whether he carries it, and that in turn chooses the pose.
            view.Do(isThere ? Gesture.Cheer : Poses.Of(walks: time > Lands, carries: onHead.Active));
        }));
        // The gap is scaled about its own origin, so its ground is at -120 * 0.75 = -90; raising
        // it by 90 - 62 = 28 brings it to Ground.
        return TutorialPage.Window(
            new Prop(grey, at: (0, 40), scale: 0.65f),
            Gorge.Gap(40, 620, at: new(0, Ground - Valley.Ground * size), scale: size),
            new Prop(Pictures.Box("A"), at: (first, Ground - 30), scale: 0.68f),
            new Prop(Pictures.Missing("B"), at: (first + apart, Ground - 30), scale: size), new Prop(Pictures.Missing("C"), at: (first + 2 * apart, Ground - 30), scale: size),
            new Prop(Pictures.Box("K"), at: (-90, floor), scale: 0.8f), falling, laid, kiro, right,
            new Prop(RoundButton.Look(Icon.Left, Denim), at: (176, arrow.Y), scale: 0.62f), new Prop(RoundButton.Look(Icon.Right, Denim), at: arrow, scale: 0.62f), new SceneObject("Hand") { finger });
    }

    /// <summary>He runs into a red box, is shocked, and a heart breaks.</summary>
    public static SceneObject Beware()
    {
        const float From = -400, Meets = -60, Size = 0.85f;
        var view = new FigureView(Cast.Kiro) { Also = Poses.All };
        SceneObject kiro = new("Kiro", at: (From, Ground), scale: Size) { view }, shock = new Prop(Pictures.Shocked[0], at: (Meets, Ground), scale: Size) { new Sway(3, 0.3f) };
        // The box stands 92 * 0.85, about 78, to the right of where Kiro stops, so he meets its
        // side and not its middle.
        SceneObject box = new Prop(Pictures.RedBox, at: (Meets + 92 * Size, Ground + 46)) { new Sway(6, 0.5f) };
        SceneObject lost = new Prop(Ui.LostHeart, at: (270, 10), scale: 2.4f) { new PopIn(), new Sway(6) };
        return TutorialPage.Window(
            new Prop(grey, at: (0, 40), scale: 0.65f),
            new SceneObject("Bank", at: (0, Ground - Valley.Ground)) { new Prop(Gorge.Bank(0, 1240), at: (-620, Valley.Ground)) },
            box, kiro, shock, lost, new SceneObject("Tale") { new Retold(Tell) });

        // One round takes 4 seconds, 1.5 of running and 2.5 of shock. It never ends by itself.
        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                // He is shown again and put back to the start without a wait between, so he isn't
                // left standing at the box for a frame.
                Show(isShocked: false);
                kiro.X = From;
                view.Do(Gesture.Run);
                yield return kiro.SlideTo(new Vector2(Meets, Ground), 1.5f, Ease.Linear);
                Show(isShocked: true);
                yield return Wait.Seconds(2.5f);
            }
        }

        // The running and the shocked figure take turns: the shock stands exactly where the run
        // ends, so the change looks like one Kiro.
        void Show(bool isShocked)
        {
            kiro.Active = box.Active = !isShocked;
            shock.Active = lost.Active = isShocked;                    // a whole heart beside the box would say: take it
        }
    }

    /// <summary>A box on its way down.</summary>
    public static SceneObject Falling(string letter, float x, float y) => new("Box", at: (x, y), scale: 0.85f) { new Sway(4, 2), new Prop(Pictures.Parachute), new Prop(Pictures.Box(letter)) };
}
