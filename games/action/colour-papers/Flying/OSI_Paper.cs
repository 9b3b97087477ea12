namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A flying bill. Once its colour is complete it is pale: from then on it is left alone too.</summary>
public sealed class OSI_Paper(SignedColour colour) : Component
{
    const float Pale = 0.45f;

    public required Template sparkle, wrongSparkle;

    public SignedColour Colour => colour;

    static OSI_UIController Ui => OSI_UIController.Instance;

    /// <summary>The level asks for it, and it isn't complete.</summary>
    public bool IsWanted => OSI_GameManager.Instance.getLevel().Asked.Contains(colour) && !Ui.isComplete(colour);

    public void clicked()
    {
        if (!OSI_GameManager.Instance.isPlaying) return;
        bool isRight = IsWanted;
        (isRight ? sparkle : wrongSparkle).Copy(Object.Parent, Object.WorldPosition);
        if (isRight) Ui.rightClick(colour);
        else Ui.wrongClick();
        Object.Destroy();
    }

    protected override void OnFrame()
    {
        bool isOver = Ui.isComplete(colour);
        if (isOver && Object.Alpha == 1) Object.Index = 0;            // behind the others
        Object.Alpha = isOver ? Pale : 1;
    }
}
