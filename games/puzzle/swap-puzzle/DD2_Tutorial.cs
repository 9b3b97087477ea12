/*
 * Plays a short lesson on a board of four pieces, using the same tap, swap and check that the game
 * asks for. Build makes one instance and hands its board, arrows, finished picture and tick to the
 * tutorial page, together with PlayTutorial as the script for the hand. That script shares those
 * objects with the page and changes them step by step. Its tweens and waits all count real time,
 * so a new step should use the same clock.
 */
namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>A hand puts a torn sun together: two taps, and then the green tick.</summary>
sealed class DD2_Tutorial : Component
{
    const float Larger = 1.1f, Growing = 0.3f, Flip = 0.2f, Admired = 1.4f;

    /// <summary>A picture that everybody knows, in whatever order its pieces lie.</summary>
    static readonly Picture sun = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-200, -116, 400, 232, 0), -116, 116, Mix(Sky, Denim, 0.25f), Mix(Sky, Milk, 0.4f));
        pen.Mark(Shape.Oval(-150, 150, 200, 80), Meadow);
        pen.Mark(Shape.Oval(150, 160, 220, 80), Olive);
        pen.At(0, 0, 1.32f, () => Things.SunWithRays(pen));
    }, SkiaSharp.SKRect.Create(-200, -116, 400, 232));

    readonly TileBoard board = new(sun, 2, 2, at: (-130, 0), rim: 4);
    readonly SceneObject swap, verifyButton = new("Tick", at: (220, 0)) { new Prop(RoundButton.Look(Icon.Check, Olive, radius: 62)) }, whole;

    DD2_Tutorial()
    {
        swap = new Prop(Pictures.Swap, at: board.Position, scale: 1.05f, name: "Swap", active: false) { new PopIn() };
        whole = new SceneObject("Whole", at: board.Position, active: false)
        {
            new Prop(board.Whole), Particles.Sparkle(new(400, 220), 10, Bursts.Star),
            new Prop(Ui.Right, at: (184, 68), scale: 1.3f) { new PopIn() },
        };
    }

    /// <summary>The page, whose arrow closes it.</summary>
    public static SceneObject Build(Action close)
    {
        var tutorial = new DD2_Tutorial();
        return new SceneObject("Tutorial")
        {
            new TutorialPage(Texts.Get("swap"), close, say: null, TutorialPage.Window(
                new Prop(Colonnade.Bare), tutorial.board, tutorial.swap, tutorial.whole, tutorial.verifyButton, new GuidedHand(tutorial.PlayTutorial))),
        };
    }

    IEnumerator<Wait> PlayTutorial(GuidedHand hand)
    {
        Tile fPiece = board.Tiles[0], sPiece = board.Tiles[3];
        // Hides what an earlier run may have left showing, so the script can start again from its
        // end.
        whole.Active = swap.Active = false;
        // Pieces 0 and 3 have changed places while 1 and 2 are right, so the single exchange of
        // Tiles[0] and Tiles[3] below completes the sun.
        board.Lay([3, 1, 2, 0]);
        yield return hand.Tap(fPiece.Object, () => Grow(fPiece));
        yield return hand.Tap(sPiece.Object, () => Grow(sPiece));
        swap.Active = true;
        yield return Wait.RealSeconds(0.6f);
        // Both shrink to nothing first, so the exchange happens unseen; growing back to 1 also
        // undoes the 1.1 from Grow.
        yield return Resize(fPiece, sPiece, 0);
        board.Exchange(fPiece, sPiece);
        yield return Resize(fPiece, sPiece, 1);
        swap.Active = false;
        yield return hand.Tap(verifyButton, () => whole.Active = true);
        yield return Wait.RealSeconds(Admired);
    }

    static void Grow(Tile piece)
    {
        piece.Object.ToFront();
        piece.Object.ScaleTo(Larger, Growing).InRealTime();
    }

    /// <summary>
    /// Only the second tween is waited for, which is enough because both last Flip seconds.
    /// </summary>
    static Wait Resize(Tile one, Tile other, float scale)
    {
        one.Object.ScaleTo(scale, Flip).InRealTime();
        return other.Object.ScaleTo(scale, Flip).InRealTime();
    }
}
