namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The two cards before the play, each a small scene that shows the deed and what comes of it.</summary>
static class Lessons
{
    const float Ground = -92;

    /// <summary>Hold an arrow, and Kiro walks to the coin; it drops into the glass.</summary>
    public static SceneObject Walk(Action next)
    {
        SceneObject arrow = Arrow(Icon.Right, -300), coin = new Prop(Pictures.Coin, at: (95, Ground + 14), scale: 1.2f), filled = new Prop(Pictures.TubeCoins, at: (300, 0), scale: 0.9f);
        Person kiro = Kiro();
        return Page("walk", next, arrow, new Prop(Pictures.TubeGlass, at: (300, 0), scale: 0.9f), filled, new Prop(Pictures.TubeGleam, at: (300, 0), scale: 0.9f), coin, kiro, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            Image inside = filled.Get<Image>();
            (inside.From, inside.Fill) = (FillFrom.Bottom, 0.3f);
            (kiro.Position, coin.Position, coin.Active) = (new(-140, Ground), new(95, Ground + 14), true);
            yield return hand.Tap(arrow);
            yield return kiro.View.WalkTo(kiro.Parent!.ToWorld(new Vector2(80, Ground)), 1.1f);
            yield return coin.SlideTo(new Vector2(300, 90), 0.5f);
            coin.Active = false;
            inside.Fill = 0.4f;
            yield return Wait.Seconds(0.8f);
        }
    }

    /// <summary>On the golden hem a Grumo bumps into him, and a heart breaks; on the carpet he is safe.</summary>
    public static SceneObject Beware(Action next)
    {
        SceneObject arrow = Arrow(Icon.Up, -300), heart = new Prop(Why.Heart, at: (20, 70), scale: 0.9f), right = new Prop(Ui.Right, at: (110, 60), scale: 1.4f);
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
            yield return kiro.SlideTo(new Vector2(0, Ground + 70), 0.5f);
            yield return grumo.SlideTo(new Vector2(-130, Ground - 18), 1.8f, Ease.Linear);
            right.Active = true;
            yield return Wait.Seconds(1.4f);
        }
    }

    static Person Kiro(params Gesture[] also) => new(Cast.Kiro, at: (-140, Ground), also: [.. Strides.All, .. also], facesLeft: false);

    static SceneObject Arrow(Icon sign, float x) => new Prop(RoundButton.Look(sign, Denim, radius: 56), at: (x, 0));

    static SceneObject Page(string term, Action next, params SceneObject[] scene) => new(term, active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.CarpetEdge), .. scene])),
    };
}
