/*
 * Makes the two lesson cards, "walk" and "beware", which GameScene hands to the UI controller as
 * tutorial1 and tutorial2. Each method builds its props once and gives a local iterator, Show, to
 * Retold or GuidedHand; Show then moves those same objects about. Page wraps them into a card that
 * starts switched off, and passes the caller's action to the TutorialPage.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The two cards before the play, each a small scene that shows the deed and what comes of it.</summary>
static class Lessons
{
    const float Ground = -92;

    /// <summary>Hold an arrow, and Kiro walks from coin to coin. The first one fills a bag to the brim; from then on they drop into the other.</summary>
    public static SceneObject Walk(Action next)
    {
        const float Start = -205;
        float[] places = [-40, 115];
        SceneObject arrow = Arrow(Icon.Right, -310);
        SceneObject[] coins = [.. places.Select(x => new Prop(Pictures.Coin, at: (x, Ground + 14), scale: 1))];
        Tube[] bags = [new(at: (234, 0)), new(at: (328, 0))];
        foreach (Tube bag in bags) bag.Scale = new Vector2(0.6f);
        Person kiro = Kiro();
        // Shared by Show and the hand: Show sets it around each walk, and the hand reads it
        // through PressesWhile, so pressing and walking go together.
        bool holds = false;
        var hand = new SceneObject("Hand") { new PointingHand(arrow.Position) { PressesWhile = () => holds } };
        return Page("walk", next, [arrow, .. bags, .. coins, kiro, new SceneObject("Show") { new Retold(Show) }, hand]);

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                holds = false;
                // Undoes the round before, in which the coins slid away and were switched off. The
                // first bag starts at 19 of 20, so a single coin fills it; the second starts
                // empty.
                for (int i = 0; i < coins.Length; i++)
                {
                    (coins[i].Position, coins[i].Active) = (new(places[i], Ground + 14), true);
                    bags[i].Fill(i == 0 ? Tube.Room - 1 : 0, of: Tube.Room);
                }
                kiro.Position = new(Start, Ground);
                yield return Wait.Seconds(0.8f);
                for (int i = 0; i < coins.Length; i++)
                {
                    holds = true;
                    // WalkTo is given a world position, so the parent converts the spot, and Kiro
                    // must have a parent by then. He halts 15 before the coin: at -55, then at
                    // 100.
                    yield return kiro.View.WalkTo(kiro.Parent!.ToWorld(new Vector2(places[i] - 15, Ground)), 1);
                    holds = false;
                    yield return coins[i].SlideTo(bags[i].Position + new Vector2(0, 40), 0.5f);
                    coins[i].Active = false;
                    bags[i].Fill(i == 0 ? Tube.Room : 1, of: Tube.Room);
                    yield return Wait.Seconds(0.3f);
                }
                yield return Wait.Seconds(1);
            }
        }
    }

    /// <summary>On the golden hem a Grumo bumps into him, and a heart breaks; on the carpet he is safe.</summary>
    public static SceneObject Beware(Action next)
    {
        SceneObject arrow = Arrow(Icon.Up, -300);
        SceneObject heart = new Prop(Why.Heart, at: (20, 70), scale: 0.9f), right = new Prop(Ui.Right, at: (110, 60), scale: 1.4f);
        SceneObject grumo = new("Grumo", scale: 0.92f) { new AnimalView(Animals.Grumo with { Temper = Temper.Angry }) };
        Person kiro = Kiro(Gesture.Stagger);
        kiro.Scale = new Vector2(0.86f);
        return Page("beware", next, arrow, kiro, grumo, heart, right, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            heart.Active = right.Active = false;
            (kiro.Position, grumo.Position) = (new(0, Ground - 16), new(330, Ground - 18));
            yield return grumo.SlideTo(new Vector2(70, Ground - 18), 1.3f, Ease.Linear);
            heart.Active = true;
            kiro.View.Do(Gesture.Stagger);
            yield return Wait.Seconds(1.3f);
            kiro.View.Do(Gesture.Idle);
            heart.Active = false;
            grumo.Position = new(330, Ground - 18);
            yield return hand.Tap(arrow);
            yield return kiro.View.WalkTo(kiro.Parent!.ToWorld(new Vector2(0, Ground + 70)), 0.7f);          // with his back to us: he walks, and doesn't jump
            // The same way as before, but on past x = 0, where he stood when he was hit. He is now
            // at y = -22, and the Grumo passes below at -110.
            yield return grumo.SlideTo(new Vector2(-130, Ground - 18), 1.8f, Ease.Linear);
            right.Active = true;
            yield return Wait.Seconds(1.4f);
        }
    }

    static Person Kiro(params Gesture[] also) => new(Cast.Kiro, at: (-140, Ground), also: [.. Strides.All, .. also], facesLeft: false);

    static SceneObject Arrow(Icon sign, float x) => new Prop(RoundButton.Look(sign, Denim, radius: 56), at: (x, 0));

    /// <summary>
    /// Starts inactive, until PSI_UIController unfolds it. The term is both the object's name and
    /// the key of its text.
    /// </summary>
    static SceneObject Page(string term, Action next, params SceneObject[] scene) => new(term, active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.CarpetEdge), .. scene])),
    };
}
