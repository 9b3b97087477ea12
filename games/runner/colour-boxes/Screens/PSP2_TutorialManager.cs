namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>
/// Explains the game by playing it, in four steps: Nuva jumps once rightly and once wrongly. Who waits sees an arrow that leads on,
/// and any tap does so at once.
/// </summary>
public sealed class PSP2_TutorialManager : Component
{
    /// <summary>Seconds until a picture can be left, so that a double tap doesn't turn two.</summary>
    const float Least = 0.35f;

    readonly FirstOnly leaves = new();

    public required SceneObject firstSprite, secondSprite, thirdSprite, fourthSprite;
    public required SceneObject firstHand, secondHand, thirdHand, shineImage;
    public required SceneObject firstButton, secondButton, thirdButton, nextSceneButton;
    public required PSP2_NuvaBehaviour nuva;

    /// <summary>Follows the second picture by itself: what a wrong box costs.</summary>
    public required SceneObject mistakeSprite;

    Action next = () => { };
    double shownAt;

    SceneObject[] All =>
    [
        firstSprite, secondSprite, mistakeSprite, thirdSprite, fourthSprite,
        firstHand, secondHand, thirdHand, shineImage,
        firstButton, secondButton, thirdButton, nextSceneButton,
    ];

    public void CallTutorial1() => Begin(Tutorial1(), CallTutorial2);

    public void CallTutorial2() => Begin(Tutorial2(), CallTutorial3);

    public void CallTutorial3() => Begin(Tutorial3(), CallTutorial4);

    public void CallTutorial4() => Begin(Tutorial4(), () => GoToScene("Game"));

    public void GoToScene(string name)
    {
        if (leaves.Take()) Scenes.Load(name);
    }

    /// <summary>To the next step, or into the game.</summary>
    public void GoOn() => next();

    protected override void OnFirstFrame() => CallTutorial1();

    protected override void OnFrame()
    {
        if (AnyPress.On(Object.Scene) && Time.RealNow - shownAt >= Least) GoOn();
    }

    void Begin(IEnumerator<Wait> step, Action then)
    {
        StopRoutines();
        foreach (SceneObject it in All) it.Active = false;
        (next, shownAt) = (then, double.PositiveInfinity);
        Run(step);
    }

    void Show(SceneObject picture)
    {
        picture.Active = true;
        shownAt = Time.RealNow;
    }

    IEnumerator<Wait> Tutorial1()
    {
        nuva.picker.Call(SignedColour.Green);
        yield return Wait.Seconds(1);
        Show(firstSprite);
        secondHand.Active = true;
        yield return Wait.Seconds(3);
        firstButton.Active = true;
    }

    IEnumerator<Wait> Tutorial2()
    {
        Show(secondSprite);
        secondHand.Active = true;
        yield return Wait.Seconds(3);
        secondHand.Active = false;
        firstHand.Active = true;
        yield return Wait.Seconds(2.6f);
        firstHand.Active = false;
        nuva.CallJumpTutorialUp();
        yield return Wait.Seconds(1.4f);
        nuva.UpdateCharacterTutorial();
        nuva.boxes.Next(Lane.Top).Object.Active = false;              // the called box and a wrong one are enough; its sign would sit on her head like a hat
        yield return Wait.Seconds(3);
        nuva.CallJumpTutorialDown();
        yield return Wait.Seconds(1.4f);
        nuva.ShowMistake();
        secondSprite.Active = false;
        mistakeSprite.Active = true;
        secondButton.Active = true;
    }

    IEnumerator<Wait> Tutorial3()
    {
        Show(thirdSprite);
        thirdHand.Active = true;
        yield return Wait.Seconds(5);
        thirdHand.Active = false;
        thirdButton.Active = true;
    }

    IEnumerator<Wait> Tutorial4()
    {
        Show(fourthSprite);
        shineImage.Active = true;
        Run(ShowBar());
        yield return Wait.Seconds(1);
        nextSceneButton.Active = true;
    }

    /// <summary>It runs low and is filled up again.</summary>
    IEnumerator<Wait> ShowBar()
    {
        PSP2_CountDownbar bar = nuva.myGameManager.bar;
        bar.shouldStart = true;
        while (true)
        {
            bar.width = PSP2_CountDownbar.Full * 0.3f;
            yield return Wait.Seconds(5);
            bar.AddToNumber(8);
            yield return Wait.Seconds(1.5f);
        }
    }
}
