/*
 * Plays the seven moving pages of the tutorial, in the order in which All returns them. Each
 * page's method sets out its objects and hands Page a local iterator, Tell, that moves them step
 * by step. A move begins as soon as it is called; the tale waits for it only where its Wait is
 * yielded. Page tells the tale over and over with the same objects, so each Tell first puts back
 * what the last telling moved or showed. Jumps and falls go to fixed points and don't ask the
 * game's rules.
 */
namespace Kelmo.Games.GraoMostarda2;

/// <summary>The moving pictures of the tutorial: what for, how one jumps and steers, and what awaits Kiro up there.</summary>
static class Lessons
{
    /// <summary>
    /// Page coordinates, in pixels. Dividing by Gorge.Pixel turns the game's measures into them, so
    /// the logs lie as far apart as in the gorge. Foot is the ground, and an upper log at Foot +
    /// Rise lies at -128.
    /// </summary>
    const float Foot = -268, Start = -50, Log = Gorge.LogMiddle / Gorge.Pixel, Nest = Log + 70, Rise = 140;

    /// <summary>
    /// Where woken birds fly, in page coordinates. Pages that draw no tree use the same point.
    /// </summary>
    static readonly Vector2 tree = new(400, 6);

    public static SceneObject[] All() => [Waking(), Jumping(), Steering(), Gathering(), Sliding(), Snake(), Hurrying()];

    /// <summary>Kiro comes, the bird wakes up, flies to the mustard tree and sings.</summary>
    static SceneObject Waking()
    {
        var kiro = Kiro(size: 1.5f);
        Sleeper bird = new(0, at: (130, Foot));
        SceneObject note = new Prop(Pictures.Note, active: false);
        return Page(Tell, new Prop(Pictures.Tree, at: (430, -240), scale: 1.45f), new Prop(Pictures.Log, at: (0, Foot), scale: 1.2f), bird, kiro, note);

        IEnumerator<Wait> Tell()
        {
            bird.Sleep();
            note.Active = false;
            kiro.Position = new Vector2(-200, Foot);
            yield return Walk(kiro, to: 10);
            kiro.View.Do(Gesture.Cheer);
            // Yielded, so the note appears only when the bird has arrived.
            yield return bird.Wake(tree);
            (note.Active, note.Position) = (true, new Vector2(300, 60));
            // Not yielded: the note drifts for 1.8 seconds within the 2.2 seconds of waiting
            // below. A shorter wait would start the tale again while it still moves.
            note.SlideTo(new Vector2(240, 100), 1.8f, Ease.OutQuad);
            yield return Wait.Seconds(2.2f);
        }
    }

    /// <summary>He jumps as high as the flower: let go too soon, he only bumps his head; as high as the log, it carries him there.</summary>
    static SceneObject Jumping()
    {
        // Serves as the leaves needed and also as the bird's number, which counts from zero and so
        // means the third bird.
        const int Strength = 2;
        const float High = 180, Left = -130, Stands = 112;
        // The plant's function reads this variable itself, so setting it in Tell is all it takes
        // to make the flower grow or vanish.
        int power = 0;
        var kiro = Kiro();
        var button = new Pressed(Icon.Jump, Coral);
        Sleeper bird = new(Strength, at: (Nest + 40, Foot + High));
        var signs = new Signs();
        SceneObject plant = Flower(() => power), wanted = Flower(() => Strength);
        wanted.Alpha = 0.35f;                                         // as in the game: so high it has to grow
        return Page(Tell, LeftLog(), new Prop(Pictures.Log, at: (Log + 80, Foot + High)), bird, wanted, plant, kiro, button, signs);

        // The scale fits the game's step for this strength to the 180 pixels between the two logs
        // here, so a full flower reaches the upper one.
        SceneObject Flower(Func<int> high) => new Plant(high, at: new(Left + 106, Foot), scale: High / Gorge.Step(Strength));

        IEnumerator<Wait> Tell()
        {
            bird.Sleep();
            signs.Clear();
            (kiro.Position, power, wanted.Active) = (new Vector2(Left, Foot), 0, true);
            kiro.View.Do(Gesture.Idle);
            yield return Wait.Seconds(0.6f);
            button.IsHeld = true;
            power = 1;
            yield return Wait.Seconds(0.7f);
            button.IsHeld = false;
            kiro.View.Do(Gesture.Jump);
            // One leaf of the two needed carries him half the way, 90 of 180 pixels, to where he
            // bumps his head.
            yield return kiro.SlideTo(kiro.Position + new Vector2(0, High / 2), 0.35f, Ease.OutQuad);
            // Only after the slide, because the sign takes its place from where Kiro is at the
            // call.
            signs.Wrong(beside: kiro);
            yield return Wait.Seconds(0.5f);
            kiro.View.Do(Gesture.Fall);
            yield return kiro.SlideTo(new Vector2(Left, Foot), 0.35f, Ease.InQuad);
            power = 0;
            kiro.View.Do(Gesture.Idle);
            yield return Wait.Seconds(0.7f);

            signs.Clear();
            button.IsHeld = true;
            // The counter is the flower's strength itself: it shows one leaf, waits 0.8 seconds,
            // goes to two and ends the loop, leaving both leaves standing.
            for (power = 1; power < Strength; power++) yield return Wait.Seconds(0.8f);
            // Still held for a while, so that the full flower is seen before the button comes up.
            yield return Wait.Seconds(0.9f);
            button.IsHeld = false;
            yield return Jump(kiro, new Vector2(Stands, Foot + High));
            (power, wanted.Active) = (0, false);
            signs.Right(beside: kiro);
            kiro.View.Do(Gesture.Cheer);
            yield return bird.Wake(tree);
            yield return Wait.Seconds(1.4f);
        }
    }

    /// <summary>The log isn't above him: in the air the arrow carries him over, and on it to the bird.</summary>
    static SceneObject Steering()
    {
        const float From = -170;
        var kiro = Kiro();
        var arrow = new Pressed(Icon.Right, Denim);
        Sleeper bird = new(1, at: (Nest + 30, Foot + Rise));
        return Page(Tell, LeftLog(), RightLog(), bird, kiro, arrow);

        IEnumerator<Wait> Tell()
        {
            bird.Sleep();
            arrow.IsHeld = false;
            kiro.Position = new Vector2(From, Foot);
            kiro.View.Do(Gesture.Idle);
            yield return Wait.Seconds(0.8f);
            kiro.View.Do(Gesture.Jump);
            // Straight up to 30 above the log, so that the next slide can carry him sideways and
            // down onto it.
            yield return kiro.SlideTo(new Vector2(From, Foot + Rise + 30), 0.6f, Ease.OutQuad);
            // Held from the air until he stops at the bird, as one press covers both the flight
            // and the walk.
            arrow.IsHeld = true;
            yield return kiro.SlideTo(new Vector2(20, Foot + Rise), 0.6f, Ease.Linear);
            yield return Walk(kiro, to: 90);
            arrow.IsHeld = false;
            kiro.View.Do(Gesture.Cheer);
            yield return bird.Wake(tree);
            yield return Wait.Seconds(0.8f);
        }
    }

    /// <summary>Three sleep on the way; one after the other flies to the tree.</summary>
    static SceneObject Gathering()
    {
        var kiro = Kiro();
        // They sleep at x -200, -30 and 140; Kiro stops 70 before each, at -270, -100 and 70.
        Sleeper[] birds = [.. Enumerable.Range(0, 3).Select(i => new Sleeper(i, at: (-200 + i * 170, Foot)))];
        return Page(Tell, [new Prop(Pictures.Tree, at: (430, -240), scale: 1.45f), new Prop(Pictures.Branch, at: (-60, Foot - 14)), .. birds, kiro]);

        IEnumerator<Wait> Tell()
        {
            foreach (Sleeper bird in birds) bird.Sleep();
            kiro.Position = new Vector2(-400, Foot);
            for (int i = 0; i < birds.Length; i++)
            {
                yield return Walk(kiro, to: birds[i].X - 70);
                // Not yielded, so he walks on while the bird flies. The perches lie at x 360, 422
                // and 484, the middle one 56 lower.
                birds[i].Wake(tree + new Vector2(i * 62 - 40, i % 2 * -56));
            }
            kiro.View.Do(Gesture.Cheer);
            // Has to outlast the last bird's flight of 1.3 seconds, or the next telling would put
            // it back to sleep in the air.
            yield return Wait.Seconds(3);
        }
    }

    /// <summary>He waits until the log has come back over him, jumps, and rides on it to the bird.</summary>
    static SceneObject Sliding()
    {
        const float Away = 190, Slides = 1.5f, Stands = 20;
        var kiro = Kiro();
        var button = new Pressed(Icon.Jump, Coral);
        // A child of the log, so its place counts from the log's middle: 70 to the right. It
        // slides along without a move of its own.
        Sleeper bird = new(1, at: (Nest - Log, 0));
        SceneObject log = new("Log", at: (Log, Foot + Rise))
        {
            new Prop(Pictures.Log), bird,
            new SceneObject("There", at: (-84, -70), scale: 0.62f) { new PointingArrow(90) }, new SceneObject("And back", at: (84, -70), scale: 0.62f) { new PointingArrow(-90) },
        };
        return Page(Tell, LeftLog(), log, kiro, button);

        IEnumerator<Wait> Tell()
        {
            Vector2 near = new(Log, Foot + Rise), away = near + new Vector2(Away, 0);
            bird.Sleep();
            (log.Position, kiro.Position) = (near, new Vector2(Start, Foot));
            kiro.View.Do(Gesture.Idle);
            // One full trip of three seconds, there and back, shows that the log returns before he
            // presses.
            yield return log.SlideTo(away, Slides, Ease.InOutSine);
            yield return log.SlideTo(near, Slides, Ease.InOutSine);
            yield return button.Press();
            yield return Jump(kiro, new Vector2(Stands, Foot + Rise));
            kiro.View.Do(Gesture.Cheer);
            // Wake expects the target in the coordinates of the nest's parent. Here that is the
            // log, not the page, so the log's place is taken off first.
            bird.Wake(tree - log.Position);
            foreach (float way in new[] { Away, -Away })
            {
                // Kiro isn't a child of the log and has to be moved beside it. Same way, time and
                // ease keep him standing on it, and waiting for the log's slide is enough for
                // both. The ways 190 and -190 bring them back.
                kiro.SlideTo(kiro.Position + new Vector2(way, 0), Slides, Ease.InOutSine);
                yield return log.SlideTo(log.Position + new Vector2(way, 0), Slides, Ease.InOutSine);
            }
        }
    }

    /// <summary>Who jumps up while it is there is knocked down. So one leaves the button alone until it has gone.</summary>
    static SceneObject Snake()
    {
        const float High = Foot + Rise, Hole = Gorge.Wall / Gorge.Pixel, Large = 1.25f, Stands = 20;
        var kiro = Kiro();
        var button = new Pressed(Icon.Jump, Coral);
        var signs = new Signs();
        // Eyes and snake share one place in the hole, and Come shows either the one or the other.
        SceneObject eyes = new Prop(Pictures.SnakeEyes, at: (Hole, High + 7), scale: Large),
            snake = new Prop(Pictures.Snake, at: (Hole, High + 7), scale: Large, flip: true);
        return Page(Tell,
            LeftLog(), RightLog(), new Prop(Pictures.Hole, at: (Hole, High + 7), scale: Large, flip: true), eyes, snake, kiro, button, signs);

        IEnumerator<Wait> Tell()
        {
            Begin();
            yield return Wait.Seconds(0.5f);
            Come(true);
            yield return Wait.Seconds(0.5f);
            yield return button.Press();
            // The same landing point as in the second try, so that only the snake makes the
            // difference.
            yield return Jump(kiro, new Vector2(Stands, High));
            kiro.View.Do(Gesture.Fall);
            // Knocked back to x -120, 70 to the left of where he started.
            yield return kiro.JumpTo(new Vector2(Start - 70, Foot), height: 40, seconds: 0.6f);
            signs.Wrong(beside: kiro);
            kiro.View.Do(Gesture.Oops);
            yield return Wait.Seconds(1.4f);

            // Puts everything back within the same telling, for the try that goes well.
            Begin();
            Come(true);
            yield return Wait.Seconds(1.8f);                          // he waits
            Come(false);
            yield return Wait.Seconds(0.4f);
            // Come can't hide both, since it always shows one of them. The eyes linger for 0.4
            // seconds after the snake has gone, and then the hole is empty before he jumps.
            eyes.Active = false;
            yield return button.Press();
            yield return Jump(kiro, new Vector2(Stands, High));
            yield return Walk(kiro, to: Log, seconds: 0.6f);
            signs.Right(beside: kiro);
            kiro.View.Do(Gesture.Cheer);
            yield return Wait.Seconds(2.4f);
        }

        void Begin()
        {
            Come(false);
            signs.Clear();
            kiro.Position = new Vector2(Start, Foot);
            kiro.View.Do(Gesture.Idle);
        }

        void Come(bool isThere) => (snake.Active, eyes.Active) = (isThere, !isThere);
    }

    /// <summary>The hand of the clock comes near the red, and he wakes the last bird just in time.</summary>
    static SceneObject Hurrying()
    {
        // Shared by the clock's hand and by the three walks together, so a change here keeps them
        // in step.
        const float Seconds = 3;
        var kiro = Kiro();
        Sleeper[] birds = [.. Enumerable.Range(0, 3).Select(i => new Sleeper(i, at: (i * 120 - 60, Foot)))];
        SceneObject hand = new Prop(Pictures.ClockHand), right = new Prop(Ui.Right, at: (96, 76), scale: 1.2f);
        SceneObject clock = new("Clock", at: (-330, -40), scale: 1.25f) { new Prop(Pictures.ClockFace), hand, right };
        return Page(Tell, [new Prop(Pictures.Tree, at: (430, -240), scale: 1.45f), new Prop(Pictures.Branch, at: (-30, Foot - 14)), clock, .. birds, kiro]);

        IEnumerator<Wait> Tell()
        {
            foreach (Sleeper bird in birds) bird.Sleep();
            right.Active = false;
            kiro.Position = new Vector2(-240, Foot);
            // Not yielded, so the hand turns while he walks. It stops at 300 of 360 degrees, a
            // sixth before the full round.
            hand.Change(0, 300, Seconds, angle => hand.Angle = -angle, Ease.Linear);
            foreach (Sleeper bird in birds)
            {
                // Three seconds among three birds make one second for each walk, so he reaches the
                // last bird as the hand stops.
                yield return Walk(kiro, to: bird.X - 70, seconds: Seconds / birds.Length);
                bird.Wake(tree + new Vector2(Array.IndexOf(birds, bird) * 62 - 40, Array.IndexOf(birds, bird) % 2 * -56));
            }
            right.Active = true;
            kiro.View.Do(Gesture.Cheer);
            yield return Wait.Seconds(2.5f);
        }
    }

    /// <param name="tell">Begins anew whenever it has ended.</param>
    static SceneObject Page(Func<IEnumerator<Wait>> tell, params SceneObject[] seen)
    {
        // Takes a function rather than an iterator, because an iterator that has run out can't be
        // started again. The page stays hidden until it is activated.
        return new("Page", active: false) { MenuScene.Place(), seen, new SceneObject("Tale") { new Retold(Again) } };

        IEnumerator<Wait> Again()
        {
            // A tale has to yield at least one Wait: without any, this loop would turn forever
            // within a single step and hold up the whole program.
            while (true)
                for (IEnumerator<Wait> tale = tell(); tale.MoveNext();) yield return tale.Current;
        }
    }

    static Person Kiro(float size = 1.15f) =>
        new(Cast.Kiro, at: (Start, Foot), scale: size, also: [Gesture.Walk, Gesture.Jump, Gesture.Fall, Gesture.Oops, Gesture.Cheer], facesLeft: false);

    static SceneObject LeftLog() => new Prop(Pictures.Log, at: (-Log, Foot), flip: true);

    static SceneObject RightLog() => new Prop(Pictures.Log, at: (Log, Foot + Rise));

    /// <summary>
    /// The time is the same for any distance unless given, so a longer way means a faster walk. His
    /// height stays as it is, and he keeps the walking gesture until the next Do.
    /// </summary>
    static Wait Walk(Person kiro, float to, float seconds = 1)
    {
        kiro.View.Do(Gesture.Walk);
        return kiro.SlideTo(kiro.Position with { X = to }, seconds, Ease.Linear);
    }

    /// <summary>
    /// Sets out at once and keeps the jumping gesture after landing, so the caller has to give him
    /// the next one.
    /// </summary>
    static Wait Jump(Person kiro, Vector2 to)
    {
        kiro.View.Do(Gesture.Jump);
        return kiro.JumpTo(to, height: 50, seconds: 0.75f);
    }

    /// <summary>A nest whose bird wakes up and flies away.</summary>
    sealed class Sleeper : SceneObject
    {
        static readonly Vector2 inNest = new(0, 30);

        readonly SceneObject asleep, awake;

        /// <summary>
        /// Two figures lie in the same spot of the nest, and Sleep and Wake switch between them.
        /// Only the waking one ever leaves it.
        /// </summary>
        public Sleeper(int number, Place at) : base("Nest", at)
        {
            Add(new Prop(Pictures.Nest, scale: 1.4f));
            Add(asleep = new SceneObject("Asleep", inNest, scale: 1.2f) { new AnimalView(Pictures.Asleep(number)), Pictures.Snoring(at: (-44, 66)) });
            Add(awake = new SceneObject("Awake", inNest, scale: 1.2f) { new AnimalView(Pictures.Birds[number]) });
        }

        /// <summary>
        /// Also brings the awake bird back, since the last Wake left it away from the nest.
        /// </summary>
        public void Sleep() => (asleep.Active, awake.Active, awake.Position) = (true, false, inNest);

        /// <summary>
        /// The bird is a child of the nest, so the nest's place is taken off the target: from (130,
        /// -268) to the tree at (400, 6) it slides to (270, 274). The caller may yield the Wait or
        /// let the bird fly while the tale goes on.
        /// </summary>
        public Wait Wake(Vector2 fliesTo)
        {
            (asleep.Active, awake.Active) = (false, true);
            return awake.SlideTo(fliesTo - Position, 1.3f, Ease.InOutQuad);
        }
    }

    /// <summary>Says of what Kiro has just done whether it was good.</summary>
    sealed class Signs : SceneObject
    {
        readonly SceneObject wrong = new Prop(Ui.Wrong, scale: 1.3f) { new PopIn(seconds: 0.25f) }, right = new Prop(Ui.Right, scale: 1.3f) { new PopIn(seconds: 0.25f) };

        public Signs() : base("Signs")
        {
            Add(wrong);
            Add(right);
        }

        public void Clear() => (wrong.Active, right.Active) = (false, false);

        public void Wrong(SceneObject beside) => Show(wrong, beside);

        public void Right(SceneObject beside) => Show(right, beside);

        /// <summary>
        /// Leaves the other sign as it is, so Clear must come between a wrong and a right one. The
        /// place is taken once, and the sign doesn't follow if Kiro moves on.
        /// </summary>
        void Show(SceneObject sign, SceneObject beside)
        {
            Position = beside.Position + new Vector2(-108, 96);
            sign.Active = true;
        }
    }

    /// <summary>A button of the game, and the hand that holds it.</summary>
    sealed class Pressed : SceneObject
    {
        readonly SceneObject button, hand = new Prop(PointingHand.Look(pressing: true), at: (14, -16), active: false);

        public Pressed(Icon icon, SkiaSharp.SKColor colour) : base("Button", at: (-390, -232))
        {
            Add(button = new Prop(RoundButton.Look(icon, colour, 76)));
            Add(hand);
        }

        /// <summary>
        /// Hand and smaller button go together, so a held button is never seen without its hand.
        /// </summary>
        public bool IsHeld { set => (hand.Active, button.Scale) = (value, new Vector2(value ? 0.88f : 1)); }

        /// <summary>For a moment.</summary>
        public Wait Press()
        {
            // The release and the returned Wait take the same time, so a caller who yields it goes
            // on as the button comes up, just when a jump begins in the game.
            const float Seconds = 0.4f;
            IsHeld = true;
            this.Later(Seconds, () => IsHeld = false);
            return Wait.Seconds(Seconds);
        }
    }
}
