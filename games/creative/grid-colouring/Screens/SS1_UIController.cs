namespace Kelmo.Games.JardimDeSalomao;

/// <summary>From the story through the goal and the tutorial to the garden, and a picture of the story for each drawing that is planted.</summary>
sealed class SS1_UIController : PrefixedHud
{
    /// <summary>The whole garden is seen in flower before the picture comes.</summary>
    const float Blooms = 2.2f, Wave = 0.05f;

    public required SceneObject historyGO, objectiveGO, tutorialGO, gameplayGO;

    /// <summary>Holds the five pictures of the story, of which one is shown.</summary>
    public required SceneObject sceneGO;

    /// <summary>The pages that tell what it is all for.</summary>
    public required IReadOnlyList<SceneObject> objectives;
    public int objIndex;

    /// <summary>The frames that are still to be filled, and what comes into them.</summary>
    public required IReadOnlyList<Image> scenesPlaces;
    public required IReadOnlyList<Picture> scenes;
    public int sceneIndex;

    readonly AudioClip win = Sounds.Effect("level-up");
    readonly FirstOnly complete = new();

    public static SS1_UIController instance => Running<SS1_UIController>();

    static SS1_GameManager Game => SS1_GameManager.instance;

    static SS1_LevelController Garden => SS1_LevelController.instance;

    /// <summary>The drawing is planted, and nothing can be changed any more.</summary>
    public bool IsComplete => complete.IsTaken;

    public void CloseHistory() => (historyGO.Active, objectiveGO.Active) = (false, true);

    public void CloseObjective()
    {
        objectives[objIndex++].Active = false;
        if (objIndex < objectives.Count) objectives[objIndex].Active = true;
        else (objectiveGO.Active, tutorialGO.Active) = (false, true);
    }

    public void CloseTutorial()
    {
        (tutorialGO.Active, gameplayGO.Active) = (false, true);
        Led.Level = sceneIndex;                                       // who begins anew in a later drawing is back in the first garden
        Garden.StartLevel();
    }

    public void CompleteDraw()
    {
        if (!complete.Take()) return;
        win.Play();
        SS1_GameManager.Planted = Garden.currentDraw;
        foreach (var (i, quad) in Garden.Quads.Index())
            if (quad.colorInfo != "0")
                quad.Object.Later((i % SS1_DrawInfos.Side + i / SS1_DrawInfos.Side) * Wave, () => quad.Object.PunchScale(new Vector2(0.3f), 0.6f, vibrato: 4));
        Object.Later(Blooms, ShowScene);
    }

    public void CloseScene()
    {
        Led.Level = ++sceneIndex;
        if (sceneIndex == scenes.Count)
        {
            Game.GoToVictory();
            return;
        }
        Game.SetLevelSong();
        sceneGO.Active = false;
        complete.Reset();
        Garden.RemoveDraw();
    }

    void ShowScene()
    {
        foreach (var (i, picture) in sceneGO.Children.Index()) picture.Active = i == sceneIndex;
        Game.SetSceneSong();
        scenesPlaces[sceneIndex].Picture = Pictures.Framed(scenes[sceneIndex]);
        sceneGO.Active = true;
    }
}
