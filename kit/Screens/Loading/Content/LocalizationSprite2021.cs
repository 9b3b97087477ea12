using Dravon.Loading;

/// <summary>Takes one of three pictures, for the language that is spoken now.</summary>
public static class LocalizationSprite2021
{
    public static Picture? GetCorrectSpriteLocalized(Picture? portugueseSprite, Picture? englishSprite, Picture? spanishSprite) =>
        Picker.Pick(portugueseSprite, englishSprite, spanishSprite);

    /// <summary>Loads the picture that the current language needs; whoever asked gives it back.</summary>
    public static ContentHandle<Picture>? LoadSpriteLocalizedAddressable(
        ContentReference<Picture> portugueseSprite, ContentReference<Picture> englishSprite, ContentReference<Picture> spanishSprite) =>
        Picker.Pick(portugueseSprite, englishSprite, spanishSprite) is ContentReference<Picture> sprite ? LoadingManager.LoadReference(sprite) : null;
}
