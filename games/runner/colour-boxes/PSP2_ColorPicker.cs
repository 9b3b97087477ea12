/*
 * Keeps the called colour and compares it with the boxes that come next, which it asks for by
 * lane. After a landing, CheckIfBoxImInIsCorrect runs first, then CheckIfBoxHaveLetters, and only
 * then do the boxes move on; both read the row she landed on. ChooseNextColor follows on the moved
 * board.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Calls the colour for the next jump, and judges where Nuva has landed.</summary>
public sealed class PSP2_ColorPicker : Component
{
    const int Refill = 2, Wrong = 1, Obstacle = 2;

    static readonly Template stars = Bursts.Stars();

    public required PSP2_GameManager myGameManager;
    public required PSP2_BoxesManager boxes;
    public required PSP2_JesusLettersManager letters;
    public required PSP2_NuvaBehaviour nuva;
    public required Image hudBox;
    public required SceneObject hudBoxShine;
    public required SpokenText voice;

    /// <summary>
    /// Null until the first call; no box is right while it is.
    /// </summary>
    public SignedColour? currentRightColor;

    /// <summary>Where the next jump is right, and finds the letter if there is one.</summary>
    public Lane? Right
    {
        get
        {
            Lane[] right = [.. Board.Lanes.Where(lane => !boxes.Next(lane).HaveObstacle() && boxes.Next(lane).GetCurrentColor() == currentRightColor)];
            // True ranks above false, so a right box with a letter wins; without one it is the
            // first right lane.
            return right.Length == 0 ? null : right.MaxBy(lane => boxes.Next(lane).HaveLetter());
        }
    }

    /// <summary>One of the three boxes that come next and have nothing in the way; the one with a letter, if there is one.</summary>
    public void ChooseNextColor()
    {
        var lane = (Lane)Chance.Whole(0, Board.Lanes.Length);
        // Relies on the lane that Board.Below gives being free when this one is blocked.
        if (boxes.Next(lane).HaveObstacle()) lane = Board.Below(lane);
        // A letter overrules the lot, so its box is always of the called colour when it is chosen
        // here.
        Call(boxes.Next(LetterLane() ?? lane).GetCurrentColor());
    }

    public void ChooseNextColorTutorial() => Call(SignedColour.Purple);

    public void Call(SignedColour colour)
    {
        currentRightColor = colour;
        hudBox.Picture = Pictures.Box(colour);
        voice.Text = Texts.Get(colour.Term);
        hudBox.Object.StopTweens();
        hudBox.Object.PunchScale(new Vector2(0.25f), 0.4f, vibrato: 3);
        hudBoxShine.StopTweens();
        hudBoxShine.Alpha = 1;
        hudBoxShine.FadeTo(0, 0.9f);
    }

    public void CheckIfBoxImInIsCorrect(Lane lane)
    {
        PSP2_BoxBehaviour box = boxes.Next(lane);
        // Comes before the colour: a box of the called colour with a jug on it still costs a life
        // and two steps of the bar.
        if (box.HaveObstacle())
        {
            Fail(Obstacle);
            nuva.Bump(box.Item);
            box.Clear();
        }
        else if (box.GetCurrentColor() == currentRightColor)
        {
            myGameManager.bar.AddToNumber(Refill);
            myGameManager.acertou.Play(0.6f);
            stars.Copy(at: box.Object.WorldPosition + new Vector2(0, 60));
        }
        else Fail(Wrong);
    }

    public void CheckIfBoxHaveLetters(Lane lane)
    {
        if (LetterLane() is not Lane found) return;
        if (found == lane)
        {
            myGameManager.pegouLetra.Play(0.5f);
            letters.PlayerGrabLetter(boxes.Next(found).Object.WorldPosition + new Vector2(0, 52));
        }
        else letters.PlayerDidntGrabLetter();
        // Found or missed, the letter goes now, or it would move on with the boxes.
        boxes.Next(found).Clear();
    }

    protected override void OnFirstFrame()
    {
        if (!myGameManager.imAtTutorial) ChooseNextColor();
    }

    Lane? LetterLane()
    {
        foreach (Lane lane in Board.Lanes)
            if (boxes.Next(lane).HaveLetter()) return lane;
        return null;
    }

    void Fail(int steps)
    {
        myGameManager.errou.Play();
        nuva.SwitchOnOffXImage(true);
        myGameManager.bar.RemoveToNumber(steps);
        // Last, because it ends the game when no life is left.
        myGameManager.LostLife();
    }
}
