namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A syllable's piece of cloth. Once it has a colour that suits the word, it keeps it, and this component is gone.</summary>
sealed class SD2_SyllableBehaviour(SD2_GameManager gameManager, SD2_AllColorsSetup colours, Image cloth, SceneObject part, Label letters) : Component
{
    /// <summary>Of the picture, as long as its piece isn't woven.</summary>
    public const float Pale = 0.6f;

    const float FreshAfter = 2;

    public required string syllableClassification;

    /// <summary>Of the whole word.</summary>
    public required int syllables;

    public Action Erred { get; init; } = () => { };

    public Action Fitted { get; init; } = () => { };

    /// <summary>The word it belongs to: one of these two.</summary>
    public SD2_WordBehaviour? myWord;
    public SD2_WrongWordBehaviour? myWrongWord;

    /// <summary>The next wrong colour is written down; no further one until the piece is fresh again.</summary>
    public bool firstClick = true;

    readonly Picture originalSprite = cloth.Picture!;
    SceneObject? currentOutline;

    public bool IsPainted => cloth.Picture != originalSprite;

    public void ClickBox()
    {
        gameManager.clickSound.Play();
        gameManager.currentSyllableClassification = syllableClassification;
        if (colours.currentColorClicked is not Dye dye)
        {
            colours.AskForOne();
            return;
        }
        Paint(dye);
        if (gameManager.CheckIfAwnserIsCorrect()) RightClick(dye);
        else WrongClick(dye);
    }

    /// <summary>Fresh again after a moment, so that the child sees what was wrong.</summary>
    public void ClearPiece() => Run(ClearPieceRoutine());

    void Paint(Dye dye)
    {
        cloth.Picture = Pictures.Cloth(syllables, dye);
        letters.Style = Pictures.Letters(On(dye.Colour), syllables);
    }

    void RightClick(Dye dye)
    {
        World.Current.Log.Write("acertei");
        part.Alpha = 1;
        Outline(Pictures.RightOutline(syllables), "Right");
        Carpet.Remember(dye);
        Fitted();
        myWord!.Add(Object, isRight: true);
        Object.Remove(Object.Get<Tap>());
        Object.Remove(this);
    }

    void WrongClick(Dye dye)
    {
        bool isFirst = firstClick;
        firstClick = false;
        if (isFirst) myWord?.Add(Object, isRight: false);
        Outline(Pictures.WrongOutline(syllables), "Wrong");
        if (isFirst) myWrongWord?.Add();
        gameManager.Spill(dye, Object.WorldPosition);
        Erred();
        World.Current.Log.Write("errei");
    }

    void Outline(Picture look, string name)
    {
        currentOutline?.Destroy();
        Object.Add(currentOutline = new Prop(look, name: name) { new PopIn(seconds: 0.25f) });
    }

    IEnumerator<Wait> ClearPieceRoutine()
    {
        Object.ShakeAngle(7, 0.6f);
        yield return Wait.Seconds(FreshAfter);
        firstClick = true;
        cloth.Picture = originalSprite;
        letters.Style = Pictures.Letters(Cocoa, syllables);
        currentOutline?.Destroy();
    }
}
