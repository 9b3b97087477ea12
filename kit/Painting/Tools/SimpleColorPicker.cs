/*
 * Fills the row on the first frame with pooled pencils, one for each entry of palletes, unless
 * AdvancedScene is set. Each pencil goes into pencils and its image to the swipe menu, which must
 * exist by then. The ids given to SetColorByButton and UnselectPencil are indexes into that list.
 * The menu's positions reach the pencils later through SetPencilsScrollValues, and a tapped pencil
 * hands its own back to the menu.
 */
using Drawing.Tools;
using ObjectPool;
using Settings.Audio;

namespace Drawing;

/// <summary>Puts a pencil for each colour into the row, and draws with the one that the child takes.</summary>
public class SimpleColorPicker : DrawingScript
{
    static readonly PerRun<SimpleColorPicker?> first = new();

    public SKColor[] palletes = [];

    /// <summary>Where the pencils lie.</summary>
    public SceneObject? colorContent;

    public readonly List<SimplePencil> pencils = [];

    /// <summary>The name of the pencil's template in the pool.</summary>
    public string pencilTemplate = "";

    public CameraZoom? cameraZoom;

    /// <summary>
    /// A picker that is no longer alive counts as none, so the next one created can take its place.
    /// </summary>
    public static SimpleColorPicker? instance => first.Value.Alive() ? first.Value : null;

    public SKColor GetCurrentColor() => currentColor;

    public void SpawnColors()
    {
        for (int i = 0; i < palletes.Length; i++)
        {
            if (ObjectPooler.instance?.SpawnFromPool(pencilTemplate, colorContent!.WorldPosition) is not SceneObject made) continue;
            var pencil = made.Get<SimplePencil>();
            // The scroll value stays 0 until SetPencilsScrollValues copies the menu's.
            pencil.Initialize(palletes[i], i, 0);
            colorContent!.Add(made);
            made.Position = default;
            pencils.Add(pencil);
            Settings.SwipeMenu.instance!.AddImage(pencil.myImage);
        }
    }

    public void SetColorByButton(Image button, int PencilId)
    {
        currentColor = button.Tint;
        pencils[PencilId].SelectPencil();
    }

    public void UnselectPencil(int PencilId) => pencils[PencilId].UnselectPencil();

    public void SetPencilsScrollValues()
    {
        // Needs a menu whose pos has at least as many entries as there are pencils.
        for (int i = 0; i < pencils.Count; i++) pencils[i].myScrollValue = Settings.SwipeMenu.instance!.pos[i];
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        resoFix.Fix();
        if (!AdvancedScene)
        {
            SpawnColors();
            cameraZoom?.Initialize();
        }
        AudioHandler.instance!.StopMusic();                            // the menu's tune never ends by itself
        AudioHandler.instance.onMainMenu = false;
        AudioHandler.instance.PlayMusicList();
    }
}
