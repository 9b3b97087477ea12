namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>How one walks to the edge and jumps.</summary>
sealed class NP2_TutorialManager : PageTurner
{
    const float Size = 0.84f, Feet = -52;

    public static SceneObject Make(Action begin)
    {
        SceneObject all = null!;
        var pages = new NP2_TutorialManager { AtEnd = () => { all.Destroy(); begin(); } };
        pages.m_panels = [new TutorialPage(pages, Texts.Get("jump"), Jump())];
        return all = new SceneObject("Tutorial") { pages, pages.m_panels };
    }

    /// <summary>A hand pushes the stick: he walks. It presses the button: he jumps.</summary>
    static SceneObject Jump()
    {
        Vector2 rest = new(-318, -54);
        SceneObject stick = new Prop(SteerCross.KnobLook, at: (rest.X, rest.Y), scale: 0.55f), pushed = new SceneObject("Pushed", at: (rest.X + 40, rest.Y)), button = new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 50), at: (322, -62));
        SceneObject right = new Prop(Ui.Right, at: (222, 70), scale: 1.5f, active: false);
        Person paul = Paul();
        return Page(Plank(-130, 0), Plank(144, 1), new Prop(SteerCross.KnobPlate, at: (rest.X, rest.Y), scale: 0.5f), stick, pushed, button, paul, right, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (paul.Position, stick.Position, right.Active) = (new Vector2(-210, Feet), rest, false);
            yield return hand.Drag(stick, pushed, seconds: 0.3f);
            paul.View.Do(Gesture.Walk);
            yield return paul.SlideTo(new Vector2(-54, Feet), 1.1f, Ease.Linear);
            paul.View.Do(Gesture.Idle);
            stick.Position = rest;
            yield return hand.Tap(button);
            yield return Hop(paul);
            right.Active = true;
            yield return Wait.Seconds(1.2f);
        }
    }

    static Tween Hop(Person paul) => paul.JumpTo(paul.Parent!.ToWorld(new Vector2(120, Feet)), 70, NP2_PlayerBehaviour.timeJump);

    static Person Paul() => new(Cast.Paul, at: (-210, Feet), scale: Size, also: [Gesture.Walk], facesLeft: false);

    static SceneObject Plank(float x, int letter) => new Prop(Pictures.Plank(Wreck.Lies.Flat, letter), at: (x, Feet - 6));

    static SceneWindow Page(params SceneObject[] scene) => TutorialPage.Window([new SceneObject("Sea") { Sea.Water() }, .. scene]);
}
