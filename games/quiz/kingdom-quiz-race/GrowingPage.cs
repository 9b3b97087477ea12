/*
 * Builds a tutorial page on which a guiding hand acts out one answer. The constructor makes a gate
 * for each child, all of them hidden, and Show has to wake one before the hand runs Play. Play
 * sets the token, the right mark and that gate back first, so that it can be repeated from the
 * same start.
 */
namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Where is the sheep? A hand lays the child's face on the card that shows one, and the child grows up to the star.</summary>
sealed class GrowingPage
{
    const float CardSize = 0.62f, Cards = -60, Foot = -118, Admired = 2.2f;

    static readonly Vector2 home = new(74, -60);

    readonly Image face = new(MRC2_PlayerInfo.All[0].Token);
    /// <summary>
    /// The bare target lies 66 left of and 44 above the middle of the sheep's card, so the token
    /// leaves the picture free.
    /// </summary>
    readonly SceneObject token, right = new Prop(Ui.Right, at: (-186, -14), scale: 0.9f), lands = new("Lands", at: (-330, -16));
    readonly Gateway[] gates = [.. MRC2_PlayerInfo.All.Select(player => new Gateway(player.Figure, at: (262, Foot), scale: 0.55f) { Active = false })];

    public GrowingPage(PageTurner tutorial)
    {
        token = new("Token", at: (home.X, home.Y), scale: 0.6f) { face };
        Page = new TutorialPage(tutorial, Texts.Get("grow"), TutorialPage.Window(
        [
            new Prop(Pictures.Yard, at: (0, -28), scale: 0.6f), .. gates,
            new Prop(Pictures.Wanted, at: (-164, 66)),
            Card(-264, Animals.Sheep.Standing), Card(-64, Pen.Draw(Things.Boat)),
            right, lands, token, new GuidedHand(Play),
        ]));
    }

    public TutorialPage Page { get; }

    public void Show(MRC2_PlayerInfo player)
    {
        face.Picture = player.Token;
        // The gates were made in the order of All, so the same index means the same child.
        foreach (var (i, gate) in gates.Index()) gate.Active = MRC2_PlayerInfo.All[i] == player;
    }

    static SceneObject Card(float x, Picture shown) => new("Card", at: (x, Cards), CardSize) { new Prop(Pictures.Card), new Prop(Ui.Centred(shown, 146)) };

    IEnumerator<Wait> Play(GuidedHand hand)
    {
        // Throws if Show has not woken a gate yet.
        Gateway gate = gates.First(it => it.Active);
        (token.Position, right.Active, gate.Height) = (home, false, MRC2_GrowthManager.Least);
        gate.Do(Gesture.Idle);
        yield return hand.Drag(token, lands);
        hand.FadeTo(0, 0.1f).InRealTime();
        right.Active = true;
        gate.Do(Gesture.Cheer);
        // Nobody waits for these 0.9 s of growing; the 2.2 s of the pause below outlast them.
        gate.Change(gate.Height, MRC2_GrowthManager.Most, 0.9f, height => gate.Height = height, Ease.OutBounce).InRealTime();
        yield return Wait.RealSeconds(Admired);
    }
}
