namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Explains the game by playing it: Nuva jumps once rightly and once wrongly.</summary>
public sealed class PSP2_TutorialManager : Component
{
    readonly FirstOnly leaves = new();

    public required SceneObject firstSprite, secondSprite, thirdSprite, fourthSprite;
    public required SceneObject firstHand, secondHand, thirdHand, shineImage;
    public required SceneObject firstButton, secondButton, thirdButton, nextSceneButton;
    public required PSP2_NuvaBehaviour nuva;

    /// <summary>They follow the second and the third picture: what a wrong box costs, and which boxes are never right.</summary>
    public required SceneObject mistakeSprite, inTheWaySprite;

    /// <summary>The name along the upper edge, which is of no interest before the letters are explained.</summary>
    public required SceneObject[] name;

    public void CallTutorial2() => Run(Tutorial2());

    public void CallTutorial3() => Run(Tutorial3());

    public void CallTutorial4() => Run(Tutorial4());

    public void GoToScene(string name)
    {
        if (leaves.Take()) Scenes.Load(name);
    }

    protected override void OnFirstFrame()
    {
        foreach (SceneObject it in name) it.Active = false;
        Run(Tutorial1());
    }

    IEnumerator<Wait> Tutorial1()
    {
        nuva.picker.Call(SignedColour.Green);
        yield return Wait.Seconds(1);
        firstSprite.Active = secondHand.Active = true;
        yield return Wait.Seconds(3);
        firstButton.Active = true;
    }

    IEnumerator<Wait> Tutorial2()
    {
        firstSprite.Active = firstButton.Active = false;
        secondSprite.Active = true;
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
        mistakeSprite.Active = secondButton.Active = false;
        thirdSprite.Active = thirdHand.Active = true;
        foreach (SceneObject it in name) it.Active = true;
        yield return Wait.Seconds(3);
        thirdSprite.Active = thirdHand.Active = false;
        inTheWaySprite.Active = true;
        yield return Wait.Seconds(2);
        thirdButton.Active = true;
    }

    IEnumerator<Wait> Tutorial4()
    {
        inTheWaySprite.Active = thirdButton.Active = false;
        fourthSprite.Active = shineImage.Active = true;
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
