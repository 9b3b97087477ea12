using Dravon.Loading;
using Dravon.Loading.AssetBundles;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>A large card in the row: the story film or a game. A sign tells when it still has to be fetched.</summary>
public sealed class ClassSlot : Component
{
    public const string Film = "halventStories";

    static readonly PerRun<bool> touchInProgress = new();

    public required SceneObject downloadIcon, selectionToggler;

    string _contentType = "";
    GameProperties m_gameProperties = new();
    Action<ClassSlot>? m_onClick;
    bool fetchesFilm;

    /// <summary>A film is being fetched.</summary>
    static ref bool s_touchInProgress => ref touchInProgress.Value;

    public bool Selected => selectionToggler.Active;

    public GameProperties GetContent() => m_gameProperties;

    public void Initialize(string contentType, GameProperties content, Action<ClassSlot> onClick)
    {
        (_contentType, m_gameProperties) = (contentType, content);
        m_onClick += onClick;
    }

    /// <summary>Looks whether the content is here.</summary>
    public void CheckState()
    {
        AssetBundleController packages = AssetBundleController.Instance;
        string game = m_gameProperties.bundleAddress;
        if (_contentType == Film) CheckFilm();
        else if (!m_gameProperties.isAddressable) downloadIcon.Active |= packages.IsOffered(game) && !packages.AlreadyDownloaded(game, AppController.SELECTED_WEEK);
        else LoadingManager.Instance.LastVersionInCache(m_gameProperties.mainScene, isHere =>
        {
            if (this.Alive()) downloadIcon.Active |= !isHere;
        });
    }

    public void Click()
    {
        if (!s_touchInProgress)
        {
            m_onClick?.Invoke(this);
            return;
        }
        PopUpController.Show(LocalizationText2021.GetCorrectTextLocalized(
            "Por favor, aguarde o término do download para baixar esse conteúdo.",
            "Please wait for the download to complete to download this content.",
            "Por favor, aguarda hasta que termine de descargarse el contenido."), ScreenOrientation.LandscapeLeft);
    }

    public void ToggleSelected() => selectionToggler.Active = !selectionToggler.Active;

    public void DestoggleSelect() => selectionToggler.Active = false;

    public void ExcludeSelected()
    {
        if (!Selected) return;
        GameDeleter.Remove(m_gameProperties);
        DestoggleSelect();
        CheckState();
    }

    protected override void OnEnabled() => s_touchInProgress = false;

    void CheckFilm()
    {
        string name = StoryFilms.FileOf(m_gameProperties.mainScene);
        if (m_gameProperties.bundleAddress == "" || name == "" || AssetBundleController.Instance.AlreadyDownloadedVideo(name)) return;
        downloadIcon.Active = true;
        if (fetchesFilm) return;
        fetchesFilm = true;
        m_onClick += _ =>
        {
            s_touchInProgress = true;
            downloadIcon.Active = false;
            AssetBundleController.Instance.DownloadVideo(name, m_gameProperties.bundleAddress + Uri.EscapeDataString(name), _ =>
            {
                s_touchInProgress = false;
                if (this.Alive()) CheckState();
            });
        };
    }
}
