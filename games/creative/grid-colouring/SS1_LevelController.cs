namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The garden: plants, judges it against the drawing, and shows on demand what belongs where.</summary>
sealed class SS1_LevelController : Component
{
    const int Colours = 5, Batch = 10;
    const float Grows = 0.5f, Picked = 1.12f, MarkComes = 0.5f, MarkStays = 0.6f, MarkGoes = 0.9f, HintEvery = 0.3f, HintStays = 1;

    /// <summary>What is still to be planted.</summary>
    public required List<SS1_DrawInfos> drawsSO;

    /// <summary>The colour buttons by their numbers: white, green, yellow, blue, red.</summary>
    public required IReadOnlyList<SceneObject> buttonColors;

    public required Image drawSprite;

    /// <summary>Below the beds: in the first garden it shows where something is to be planted. Later there are only lines to count by.</summary>
    public required Image dug;

    /// <summary>The garden and the drawing, which show the same section.</summary>
    public required IReadOnlyList<Closeup> closeups;

    /// <summary>Its children are the beds, row by row.</summary>
    public required SceneObject quadsParent;

    public int currentColor, drawIndex, min, max = Batch;
    public bool canHelp = true;

    readonly AudioClip paint = Sounds.Effect("fits"), wrong = Sounds.Effect("wrong"), helpAudio = Sounds.Effect("sparkle");

    public SS1_DrawInfos currentDraw { get; private set; } = null!;

    /// <summary>Somebody has pressed the tick too early.</summary>
    public bool HasErred { get; private set; }

    public IReadOnlyList<SS1_Quad> Quads { get; private set; } = [];

    public static SS1_LevelController instance => Scenes.Find<SS1_LevelController>()!;

    /// <summary>A planted drawing stays as it is while it is in flower.</summary>
    public static bool IsOpen => !SS1_UIController.instance.IsComplete;

    static bool IsFirst => SS1_UIController.instance.sceneIndex == 0;

    /// <summary>The flower that is needed, or a bed for it; none when all is as it is drawn.</summary>
    public SceneObject? NextStep
    {
        get
        {
            string wanted = currentDraw.ColorInfos;
            int bed = Enumerable.Range(0, Quads.Count).FirstOrDefault(i => wanted[i] != Quads[i].colorInfo[0], -1);
            if (bed < 0) return null;
            int color = wanted[bed] - '0';
            return color == currentColor ? Quads[bed].Object : buttonColors[color];
        }
    }

    public void SetColorInfo(int color)
    {
        buttonColors[currentColor].ScaleTo(1, Grows);
        currentColor = color;
        buttonColors[color].ScaleTo(Picked, Grows);
    }

    public void StartLevel()
    {
        currentDraw = drawsSO[drawIndex];
        (drawSprite.Picture, dug.Picture) = (currentDraw.DrawSprite, IsFirst ? currentDraw.Dug : Pictures.Furrows);
        foreach (Closeup closeup in closeups) closeup.Show(currentDraw.Section);
        for (int i = 0; i < Quads.Count; i++) Quads[i].Plant(currentDraw.Planted[i] - '0');
    }

    public void PaintQuad(SS1_Quad quad)
    {
        if (!IsOpen) return;
        paint.Play();
        if (currentColor == 0 && quad.colorInfo == "0") AskForColour();
        quad.Plant(currentColor);
        quad.Object.PunchScale(new Vector2(0.18f), 0.25f, vibrato: 3);
    }

    public void ConfirmButton()
    {
        if (!IsOpen) return;
        SS1_Quad[] mistakes = [.. Quads.Where((quad, i) => quad.colorInfo[0] != currentDraw.ColorInfos[i])];
        if (mistakes.Length == 0)
        {
            SS1_UIController.instance.CompleteDraw();
            return;
        }
        HasErred = true;
        Led.Loses();                                                  // nothing else can be lost here
        wrong.Play();
        foreach (SS1_Quad quad in mistakes) ShowMole(quad.Wrong);
    }

    /// <summary>Ten beds at a time, until all hundred have been shown.</summary>
    public void HelpButton()
    {
        if (!canHelp || !IsOpen) return;
        helpAudio.Play();
        canHelp = false;
        Run(Sweep());
    }

    public void AddDrawIndex() => ShowDrawing(drawIndex + 1);

    public void SubDrawIndex() => ShowDrawing(drawIndex == 0 ? drawsSO.Count - 1 : drawIndex - 1);

    /// <summary>It is planted. The one behind it comes, and after the last one the first.</summary>
    public void RemoveDraw()
    {
        drawsSO.Remove(currentDraw);
        drawIndex %= drawsSO.Count;
        StartLevel();
    }

    protected override void OnCreated() => Quads = [.. quadsParent.Children.Select(bed => bed.Get<SS1_Quad>())];

    void ShowDrawing(int index)
    {
        if (!IsOpen) return;
        currentDraw.Planted = string.Concat(Quads.Select(quad => quad.colorInfo));
        drawIndex = index % drawsSO.Count;
        StartLevel();
    }

    /// <summary>The spade has nothing to do in bare soil: the flowers offer themselves.</summary>
    void AskForColour()
    {
        foreach (SceneObject button in buttonColors.Skip(1)) button.PunchScale(new Vector2(0.2f), 0.5f, vibrato: 3);
    }

    /// <summary>One that is there stays, however often the tick is pressed.</summary>
    static void ShowMole(SceneObject mole)
    {
        if (mole.Active) return;
        mole.Active = true;
        mole.Alpha = 0;
        mole.FadeTo(1, MarkComes);
        mole.ShakeAngle(18, MarkStays + MarkGoes, vibrato: 6);
        mole.Later(MarkStays, () => mole.FadeTo(0, MarkGoes, Ease.InQuad).Then(() => mole.Active = false));
    }

    IEnumerator<Wait> Sweep()
    {
        for ((min, max) = (0, Batch); ; (min, max) = (min + Batch, max + Batch))
        {
            yield return Wait.Seconds(HintEvery);
            for (int i = min; i < max; i++)
                if (currentDraw.ColorInfos[i] - '0' is > 0 and < Colours and int color) ShowHint(Quads[i].Hint, color);
            if (max >= SS1_DrawInfos.Beds) break;
        }
        (canHelp, min, max) = (true, 0, Batch);
    }

    static void ShowHint(SceneObject hint, int color)
    {
        hint.StopTweens();
        hint.Get<Image>().Picture = Pictures.Hints[color - 1];
        hint.Active = true;
        hint.Alpha = 0;
        hint.FadeTo(1, MarkComes);
        hint.Later(HintStays, () => hint.Active = false);
    }
}
