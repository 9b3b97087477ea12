namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Nuva's jump drives the game: she lands, the box is judged, everything comes one box nearer, and a new colour is called.</summary>
public sealed class PSP2_NuvaBehaviour : Component
{
    const float Crouch = 0.3f, Flight = 0.4f, BeforeLanding = 0.33f, Rest = 0.2f, High = 70;

    /// <summary>How often something comes that is in the way, if no letter does.</summary>
    const float ObstacleChance = 0.6f;

    static readonly Template water = Bursts.Water(), splinters = Bursts.Of(10, 300, scale: 1, Pictures.Splinter);

    readonly AudioClip jump = Sounds.Effect("jump"), land = Sounds.Effect("land");

    public required FigureView View { get; init; }

    public required SceneObject Look { get; init; }

    /// <summary>The cross over her head after a wrong jump.</summary>
    public required SceneObject xImage;

    /// <summary>Hers until the next jump, when she has landed in a trash can.</summary>
    public required SceneObject Lid { get; init; }

    public required PSP2_GameManager myGameManager;
    public required PSP2_BoxesManager boxes;
    public required PSP2_JesusLettersManager myJesusLetterManager;
    public PSP2_ColorPicker picker = null!;                           // it knows her too

    public void JumpUp() => Run(Jump(Lane.Top));

    public void JumpMiddle() => Run(Jump(Lane.Middle));

    public void JumpDown() => Run(Jump(Lane.Bottom));

    public void CallJumpTutorialUp() => Run(Leap(Lane.Top));

    public void CallJumpTutorialDown() => Run(Leap(Lane.Middle));

    /// <summary>After the jump that is shown: everything comes nearer, and purple is called.</summary>
    public void UpdateCharacterTutorial()
    {
        StandIn(Lane.Top);
        boxes.UpdateAllLines();
        myGameManager.UpdateBackground();
        picker.ChooseNextColorTutorial();
    }

    /// <summary>What a wrong box costs.</summary>
    public void ShowMistake()
    {
        myGameManager.lifesImage.Show(myGameManager.lifes - 1);
        myGameManager.errou.Play();
        SwitchOnOffXImage(true);
    }

    public void SwitchOnOffXImage(bool on)
    {
        xImage.Active = false;                                        // its movement begins anew
        xImage.Active = on;
        if (on) View.Do(Gesture.Oops);
        else Lid.Active = false;
    }

    /// <summary>She gets wet, wears the lid as a hat, or breaks through the wood.</summary>
    public void Bump(Item item)
    {
        Lid.Active = item == Item.TrashCan;
        if (item == Item.Hydrant) water.Copy(Object, Object.WorldPosition + new Vector2(0, 120));
        if (item == Item.Hole) splinters.Copy(Object, Object.WorldPosition);
    }

    /// <summary>Stands on the box of that lane where she waits for the next jump.</summary>
    public void StandIn(Lane lane)
    {
        Object.StopTweens();
        Object.Position = Board.At(lane, Board.Nuva);
        Object.Order = OrderIn(lane);
        boxes.StandOn(lane);
    }

    IEnumerator<Wait> Jump(Lane lane)
    {
        myGameManager.Begin();
        myGameManager.CallTurnOffJumpButtons();
        yield return Run(Leap(lane));
        yield return Wait.Seconds(Rest);
        if (!myGameManager.IsOver) UpdateCharacter(lane);
    }

    IEnumerator<Wait> Leap(Lane lane)
    {
        SwitchOnOffXImage(false);
        Look.ScaleTo(new Vector2(1.1f, 0.84f), Crouch, Ease.OutQuad);
        yield return Wait.Seconds(Crouch);
        jump.Play(0.6f);
        View.Do(Gesture.Jump);
        Look.ScaleTo(Vector2.One, 0.1f);
        Object.Order = OrderIn(Lane.Bottom);
        Object.JumpTo(Object.Parent!.WorldPosition + Board.At(lane, 0), High, Flight);
        yield return Wait.Seconds(BeforeLanding);
        if (!myGameManager.IsOver) View.Do(Gesture.Idle);
        land.Play(0.6f);
        Object.Order = OrderIn(lane);
    }

    void UpdateCharacter(Lane lane)
    {
        StandIn(lane);
        picker.CheckIfBoxImInIsCorrect(lane);
        picker.CheckIfBoxHaveLetters(lane);
        boxes.UpdateAllLines();
        myGameManager.UpdateBackground();
        if (myGameManager.IsOver) return;
        picker.ChooseNextColor();
        if (myJesusLetterManager.canSpawnNextLetter)
        {
            boxes.SpawnLetterInRandomLine(myJesusLetterManager.nextLetter);
            myJesusLetterManager.canSpawnNextLetter = false;
        }
        else if (Chance.Between(0, 1) <= ObstacleChance) boxes.SpawnObjectInRandomLine();
    }

    static int OrderIn(Lane lane) => Board.OrderOf(lane) + 5;
}
